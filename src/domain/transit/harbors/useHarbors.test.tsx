import { renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { operator } from '@/testing/renderRoutes';
import { Surroundings } from '@/testing/Surroundings';
import { useHarbors } from './useHarbors';

const [north, south, island] = ['north', 'south', 'island'].map((id) => ({ id, name: id }));

beforeEach(() => {
  operator.mockReset();
  operator.mockImplementation(async (request) =>
    request.includes('connections') ? [{ ...south }, { ...south }] : [north, south, island],
  );
});

const find = (...input: Parameters<typeof useHarbors>) =>
  renderHook(() => useHarbors(...input), {
    wrapper: ({ children }) => (
      <Surroundings
        configuration={{
          harborConnectionOverrides: [
            { from: 'south', to: 'north', isFree: true },
            { from: 'north', to: 'island', isFree: true },
            { from: 'north', to: 'closed' },
            { from: 'island', to: 'south', isFree: true },
          ],
        }}
      >
        {children}
      </Surroundings>
    ),
  }).result;

test('the operator adds free ways to those of the timetable', async () => {
  const harbors = find('north');
  await waitFor(() =>
    expect(harbors.current.data).toEqual([
      expect.objectContaining({ id: 'island', name: 'island', isFree: true }),
      south,
    ]),
  );
});

test.each([
  [
    'express boats, when nobody says more',
    undefined,
    'transportModes=water&transportSubmodes=highSpeedPassengerService&transportSubmodes=highSpeedVehicleService',
  ],
  [
    'what the journey planner knows of the modes of a ticket',
    [
      { mode: 'water', subMode: 'localCarFerry' },
      { mode: 'water', subMode: 'escooter' },
    ] as const,
    'transportModes=water&transportSubmodes=localCarFerry',
  ],
])('all harbours of %s', async (_, transportModes, query) => {
  const harbors = find(undefined, transportModes && [...transportModes]);
  await waitFor(() => expect(harbors.current.data).toEqual([north, south, island]));
  expect(operator.mock.calls.map(([request]) => request)).toEqual([
    `get /bff/v2/stop-places/mode?authorities=ORV%3AAuthority%3A2&${query}`,
  ]);
});
