import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { DepartureGroup, StopPlaceGroup } from '@/domain/transit/callTypes';
import type { FavoriteDeparture } from '@/features/favorites/types';
import { readLocationPermission } from '@/platform/locationPermission';
import { isLocationServiceOn, watchPosition } from '@/platform/position';
import { renderScreen } from '@/testing/renderScreen';
import { DeparturesWidget } from './DeparturesWidget';

vi.mock('@/platform/locationPermission');
vi.mock('@/platform/position');

const KEY = '@ORV_user_departures';
const load = vi.spyOn(client, 'post');
const onPressDeparture = vi.fn();

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

beforeEach(() => {
  vi.mocked(readLocationPermission).mockResolvedValue('granted');
  vi.mocked(isLocationServiceOn).mockResolvedValue(true);
  vi.mocked(watchPosition).mockImplementation((onPosition) => {
    onPosition({ coords: { latitude: 62.4, longitude: 6.2 }, timestamp: 0 });
    return () => undefined;
  });
});

const createLine = (lineNumber: string, ...minutes: number[]): DepartureGroup => ({
  lineInfo: { lineId: lineNumber, lineNumber, transportMode: 'bus' },
  departures: minutes.map((minute) => ({
    serviceJourneyId: `${lineNumber} in ${minute}`,
    serviceDate: '2025-03-05',
    aimedTime: inMinutes(minute),
    time: inMinutes(minute),
    stopPositionInPattern: 3,
    situations: [],
    notices: [],
  })),
});

const createStop = (
  name: string,
  latitude: number | undefined,
  ...group: DepartureGroup[]
): StopPlaceGroup => ({
  stopPlace: { id: name, latitude, longitude: 6.2 },
  quays: [{ quay: { id: 'quay', name, latitude, longitude: 6.2, situations: [] }, group }],
});

function openWidget(favorites: Partial<FavoriteDeparture>[], ...stops: StopPlaceGroup[]) {
  localStorage.setItem(KEY, JSON.stringify(favorites));
  load.mockResolvedValue({ data: { data: stops } });
  renderScreen(
    <DeparturesWidget
      onAddFavouriteDeparture={vi.fn()}
      onEditFavouriteDeparture={vi.fn()}
      onPressDeparture={onPressDeparture}
    />,
  );
}

const createFavorite = (id: string, visibleOnDashboard: boolean): FavoriteDeparture => ({
  id,
  lineId: id,
  lineLineNumber: id,
  lineTransportationMode: 'bus',
  quayId: 'quay',
  quayName: 'Torget',
  visibleOnDashboard,
});

test('the nearest stop comes first, with the five lines that leave first', async () => {
  const lines = [40, 10, 70, 30, 60, 20, 50].map((minute) => createLine(`L${minute}`, minute));
  const lineIds = ['gone', '8', '9', ...lines.map(({ lineInfo }) => lineInfo!.lineId)];
  openWidget(
    lineIds.map((id) => createFavorite(id, true)),
    createStop('Langt borte', 62.9, createLine('9', 5)),
    createStop('Nær', 62.41, createLine('gone', -3), ...lines),
    createStop('Tomt', 62.42, createLine('gone', -3)),
    createStop('Ukjent sted', undefined, createLine('8', 5)),
  );
  const names = await screen.findAllByTestId('stopPlaceTitle');
  expect(names.map(({ textContent }) => textContent)).toEqual(['Ukjent sted', 'Nær', 'Langt borte']);
  const near = within(screen.getAllByTestId('stopPlace')[1]!);
  expect(near.getAllByTestId(/lineItem\dTitle/).map(({ textContent }) => textContent?.trim())).toEqual([
    'L10',
    'L20',
    'L30',
    'L40',
    'L50',
  ]);
});

test('a favourite shows without word of disruptions, and costs no other one when it can not be read', async () => {
  const lines = [createLine('1', 5), { ...createLine('2', 5), departures: undefined }] as DepartureGroup[];
  const stop = createStop('Torget', 62.41, ...lines);
  const quay = { ...stop.quays[0]!.quay, situations: undefined } as never;
  openWidget(
    ['1', '2'].map((id) => createFavorite(id, true)),
    {} as StopPlaceGroup,
    { ...stop, quays: [{ ...stop.quays[0]!, quay }] },
  );
  const titles = await screen.findAllByTestId(/lineItem\dTitle/);
  expect(titles.map(({ textContent }) => textContent?.trim())).toEqual(['1']);
});

test('a chip opens its own departure, and the line its next one, also when one before them has left', async () => {
  openWidget([createFavorite('1', true)], createStop('Torget', 62.41, createLine('1', -3, 5, 15)));
  fireEvent.click(await screen.findByTestId('depTime2'));
  expect(screen.queryByTestId('depTime0')).toBeNull();
  const [items, index] = onPressDeparture.mock.lastCall!;
  expect(items).toHaveLength(3);
  expect(items[index]).toMatchObject({ serviceJourneyId: '1 in 15', fromStopPosition: 3 });

  fireEvent.click(screen.getByTestId('lineItem0'));
  const [lineItems, lineIndex] = onPressDeparture.mock.lastCall!;
  expect(lineItems[lineIndex]).toMatchObject({ serviceJourneyId: '1 in 5' });
});

test('what the dashboard shows changes only when the choice is saved', async () => {
  const readVisible = () =>
    JSON.parse(localStorage.getItem(KEY)!).map((favorite: FavoriteDeparture) => favorite.visibleOnDashboard);
  openWidget([createFavorite('1', true), createFavorite('2', false)]);
  const openSheet = async () => fireEvent.click(await screen.findByTestId('selectFavoriteDepartures'));
  const flipBoth = async () => {
    fireEvent.click(await screen.findByTestId('selectFavoriteToggle0'));
    fireEvent.click(screen.getByTestId('selectFavoriteToggle1'));
    // A row tells of its change only after it has shown it.
    await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  };

  await openSheet();
  await flipBoth();
  fireEvent.click(screen.getByTestId('closeButton'));
  expect(readVisible()).toEqual([true, false]);

  await openSheet();
  await flipBoth();
  fireEvent.click(screen.getByTestId('confirmButton'));
  await waitFor(() => expect(readVisible()).toEqual([false, true]));
});
