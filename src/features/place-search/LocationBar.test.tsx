import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { readLocationPermission } from '@/platform/locationPermission';
import { isLocationServiceOn, watchPosition } from '@/platform/position';
import { renderScreen } from '@/testing/renderScreen';
import { LocationBar } from './LocationBar';

vi.mock('@/platform/locationPermission');
vi.mock('@/platform/position');

const lookUp = vi.spyOn(client, 'get');
const POSITION = { latitude: 62.4, longitude: 6.2 };
const address = { id: 'address 1', name: 'Fjellgata 5', label: 'Fjellgata 5', locality: 'Storhamn' };
const geometry = { type: 'Point', coordinates: [6.2, 62.4] };
const found = { data: [{ geometry, properties: { ...address, postalcode: '6810' } }] };

beforeEach(() => {
  vi.mocked(readLocationPermission).mockResolvedValue('granted');
  vi.mocked(isLocationServiceOn).mockResolvedValue(true);
  vi.mocked(watchPosition).mockImplementation((onPosition) => {
    onPosition({ coords: POSITION, timestamp: 0 });
    return () => undefined;
  });
  lookUp.mockResolvedValue(found);
});

const show = (coordinates: typeof POSITION, onSelect = vi.fn()) =>
  renderScreen(<LocationBar coordinates={coordinates} onSelect={onSelect} />);

test.each([
  ['29 m from the traveller', 62.40026, 'Min posisjon', 'geolocation'],
  ['31 m from the traveller', 62.40028, 'Fjellgata 56810, Storhamn', 'search'],
])('a point %s', async (_distance, latitude, text, resultType) => {
  const onSelect = vi.fn();
  show({ ...POSITION, latitude }, onSelect);
  const bar = await screen.findByTestId('locationBar');
  await waitFor(() => expect(bar.textContent).toBe(text));
  fireEvent.click(bar);
  expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ resultType }));
});

test('a failed lookup is repeated where the point stands, and finds nothing before it has looked', async () => {
  let fail = (_: Error) => {};
  let answer = (_: typeof found) => {};
  lookUp.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  lookUp.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  show({ latitude: 60, longitude: 2 });
  const bar = screen.getByTestId('locationBar');
  expect(bar.textContent).toBe('Laster…');
  fail(new Error('No network'));
  fireEvent.click(await screen.findByText('Prøv på nytt'));
  expect(bar.textContent).toBe('Laster…');
  answer(found);
  await waitFor(() => expect(bar.textContent).toBe('Fjellgata 56810, Storhamn'));
});

test('a point without a place can not be selected', async () => {
  lookUp.mockResolvedValue({ data: [] });
  const onSelect = vi.fn();
  show({ latitude: 60, longitude: 2 }, onSelect);
  fireEvent.click(await screen.findByText('Akkurat her finner vi ikke noe reisetilbud.'));
  expect(onSelect).not.toHaveBeenCalled();
});
