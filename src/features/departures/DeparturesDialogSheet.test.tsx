import { fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { NsrFeature } from '@/core/map/types';
import { renderScreen } from '@/testing/renderScreen';
import { DeparturesDialogSheet } from './DeparturesDialogSheet';

const loadStopPlaces = vi.spyOn(client, 'get');
const callbacks = {
  onClose: vi.fn(),
  navigateToDetails: vi.fn(),
  navigateToQuay: vi.fn(),
  navigateToTripSearch: vi.fn(),
};

const createStopPlace = (id: string, ...publicCodes: string[]) => ({
  id,
  name: id,
  quays: publicCodes.map((publicCode) => ({ id: id + publicCode, name: id, publicCode, situations: [] })),
});

const open = (adjacentSites?: string) => {
  const feature: NsrFeature = {
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [6, 62] },
    properties: { id: 'Kaia', entityType: 'StopPlace', name: 'Kaia', adjacentSites },
  };
  renderScreen(<DeparturesDialogSheet stopPlaceFeature={feature} distance={1499} {...callbacks} />, {
    language: 'en',
  });
};

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(client, 'post').mockResolvedValue({ data: { quays: [] } });
  loadStopPlaces.mockResolvedValue({
    data: { stopPlaces: [createStopPlace('Kaia', '10', 'A'), createStopPlace('Torget', '2')] },
  });
});

test('shows the platforms of a stop place and its neighbours, and leads to one or to a trip search', async () => {
  open('["Torget"]');
  await screen.findByText('Kaia 10');
  expect(loadStopPlaces).toHaveBeenCalledExactlyOnceWith(
    'bff/v2/departures/stops-details?ids=Kaia&ids=Torget',
    undefined,
  );
  const names = [0, 1, 2].map((index) => screen.getByTestId(`quaySection${index}Name`).textContent);
  expect(names).toEqual(['Torget 2', 'Kaia 10', 'Kaia A']);
  screen.getByText('1 km');

  fireEvent.click(screen.getByTestId('quaySection0More'));
  expect(callbacks.navigateToQuay.mock.lastCall).toMatchObject([{ id: 'Torget' }, { publicCode: '2' }]);

  fireEvent.click(screen.getByText('Travel to'));
  expect(callbacks.navigateToTripSearch).toHaveBeenCalledWith(
    expect.objectContaining({ id: 'Kaia', label: 'Kaia', coordinates: { latitude: 62, longitude: 6 } }),
    'toLocation',
  );
});

test('a stop place that can not be loaded is asked for again, alone when its neighbours are unreadable', async () => {
  loadStopPlaces.mockRejectedValueOnce(new Error('No network'));
  open('[Torget');
  fireEvent.click(await screen.findByRole('button', { name: /Could not load the departures/ }));
  await screen.findByText('Kaia 10');
  expect(loadStopPlaces.mock.lastCall?.[0]).toBe('bff/v2/departures/stops-details?ids=Kaia');
});
