/*
 * Drives the search screen through its filter controls and reads the walk speed from the requests
 * that the operator mock has recorded. The configuration offers two speeds, 1.3 by default and 0.8
 * as the slow choice.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { Configuration } from '@/core/configuration/FirestoreConfigurationContext';
import type { SearchLocation } from '@/core/location/types';
import type { TripsQuery } from '@/domain/transit/tripTypes';
import { operator, renderRoutes } from '@/testing/renderRoutes';
import { Dashboard_TripSearchScreen } from './Dashboard_TripSearchScreen';

const createPlace = (name: string, latitude: number): SearchLocation => ({
  resultType: 'search',
  id: name,
  name,
  label: name,
  coordinates: { latitude, longitude: 6 },
});
const inNorwegian = (value: string) => [{ lang: 'nob', value }];

const travelSearchFilters = {
  transportModes: [],
  travelSearchPreferences: [
    {
      type: 'walkSpeed',
      title: inNorwegian('Gangfart'),
      defaultOption: 'normal',
      options: [
        { id: 'slow', text: inNorwegian('Rolig'), value: 0.8 },
        { id: 'normal', text: inNorwegian('Vanlig'), value: 1.3 },
      ],
    },
  ],
} as unknown as Configuration['travelSearchFilters'];

/**
 * Other calls to the operator are left out, as they would add an undefined speed.
 */
const getWalkSpeeds = () =>
  operator.mock.calls
    .filter(([request]) => request.includes('trip'))
    .map(([, query]) => (query as TripsQuery).walkSpeed);

test('the operator looks for trips anew with what the traveller prefers', async () => {
  const params = { fromLocation: createPlace('Torget', 62), toLocation: createPlace('Kaia', 62.1) };
  await renderRoutes({ Search: Dashboard_TripSearchScreen }, [{ name: 'Search', params }], {
    configuration: { travelSearchFilters },
  });
  // A set ignores how many requests were made, yet an empty one doesn't match, so this waits for
  // at least one search.
  await waitFor(() => expect(new Set(getWalkSpeeds())).toEqual(new Set([1.3])));
  // Without this the earlier 1.3 would stay among the calls, and the set could not become 0.8
  // alone.
  operator.mockClear();

  fireEvent.click(screen.getByTestId('filterButton'));
  fireEvent.click(screen.getByText('Rolig'));
  fireEvent.click(screen.getByTestId('confirmButton'));
  await waitFor(() => expect(new Set(getWalkSpeeds())).toEqual(new Set([0.8])));
});
