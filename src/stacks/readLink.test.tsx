import { afterEach, expect, test, vi } from 'vitest';
import { readLink } from './readLink';

const NOW = '2025-03-05T07:00:00.000Z';

interface State {
  routes: { name: string; params?: object; state?: State }[];
}

/** The names from the outside in; of the innermost stack, every screen with its parameters. */
function readPath(path: string) {
  let state = readLink(`orv://${path}`) as State | undefined;
  const names: string[] = [];
  while (state?.routes[0]?.state) {
    names.push(state.routes[0].name);
    state = state.routes[0].state;
  }
  return [...names, ...(state?.routes ?? []).map(({ name, params }) => (params ? [name, params] : name))];
}

const inTabs = (...rest: unknown[]) => ['Root_TabNavigatorStack', ...rest];
const departures = inTabs('TabNav_DeparturesStack', 'Departures_NearbyStopPlacesScreen');
const place = {
  place: { name: 'Torget', id: 'NSR:StopPlace:1' },
  selectedQuayId: 'NSR:Quay:1',
  showOnlyFavoritesByDefault: true,
  mode: 'Departure',
};
const STOP = 'stopName=Torget&stopId=NSR%3AStopPlace%3A1&quayId=NSR%3AQuay%3A1';

const details = (departure: object) => [
  'Departures_DepartureDetailsScreen',
  { activeItemIndex: 0, items: [{ serviceJourneyId: 'J', serviceDate: '2025-03-05', ...departure }] },
];

afterEach(() => void vi.useRealTimers());

test.each<[string, unknown[]]>([
  ['profile', inTabs('TabNav_ProfileStack', 'Profile_RootScreen')],
  [
    'ticketing',
    inTabs('TabNav_TicketingStack', 'Ticketing_RootScreen', 'TicketTabNav_AvailableFareContractsTabScreen'),
  ],
  [
    'purchase-callback?code=1',
    inTabs('TabNav_TicketingStack', 'Ticketing_RootScreen', 'TicketTabNav_AvailableFareContractsTabScreen'),
  ],
  ['widget/privacy', inTabs('TabNav_ProfileStack', 'Profile_RootScreen', 'Profile_PrivacyScreen')],
  [
    'widget/addFavoriteDeparture',
    inTabs('TabNav_DashboardStack', 'Dashboard_RootScreen', [
      'Dashboard_NearbyStopPlacesScreen',
      { mode: 'Favourite' },
    ]),
  ],
  [`widget?${STOP}`, [...departures, ['Departures_PlaceScreen', place]]],
  [
    `widget/details?${STOP}&serviceJourneyId=J&serviceDate=2025-03-05&date=2025-03-05T08:10:00%2B01:00&fromStopPosition=5&toStopPosition=9`,
    [
      ...departures,
      ['Departures_PlaceScreen', place],
      details({ date: '2025-03-05T08:10:00+01:00', fromStopPosition: 5, toStopPosition: 9 }),
    ],
  ],
  [
    `widget/details?${STOP}&serviceJourneyId=J&serviceDate=2025-03-05&date=tomorrow&fromStopPosition=abc&toStopPosition=0`,
    [
      ...departures,
      ['Departures_PlaceScreen', place],
      details({ date: NOW, fromStopPosition: 0, toStopPosition: undefined }),
    ],
  ],
  ['auth/vipps?code=1&state=2', []],
])('orv://%s', (path, expected) => {
  vi.useFakeTimers({ now: Date.parse(NOW) });
  expect(readPath(path)).toEqual(expected);
});

test('a damaged link does not throw', () => {
  expect(() => readLink('orv://widget/details?stopName=%E0%A4%A&date=%')).not.toThrow();
});
