import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { SearchLocation } from '@/core/location/types';
import { navigationRef } from '@/core/navigation/openRoute';
import { renderRoutes } from '@/testing/renderRoutes';
import { useOnlySingleLocation } from './useLocationSearchValue';

const createPlace = (name: string): SearchLocation => ({
  resultType: 'search',
  id: name,
  name,
  label: name,
  coordinates: { latitude: 62, longitude: 6 },
});
const journey = { resultType: 'journey', journeyData: [createPlace('Kaia'), createPlace('Torget')] };

const home = createPlace('Home');

const Caller = () => <output>{useOnlySingleLocation('place', home)?.name ?? 'Nothing'}</output>;

test.each([
  ['without a place', undefined, 'Home'],
  ['with a place', createPlace('Torget'), 'Torget'],
])('a screen opened %s follows the picker from then on', async (_how, place, first) => {
  await renderRoutes({ Caller }, [{ name: 'Caller', params: { place } }]);
  const read = () => screen.getByRole('status').textContent;
  const answer = (value?: object) =>
    act(async () =>
      navigationRef.setParams({ place: value } as Parameters<typeof navigationRef.setParams>[0]),
    );
  expect(read()).toBe(first);
  await answer(journey);
  expect(read()).toBe('Kaia');
  await answer(undefined);
  expect(read()).toBe('Nothing');
});
