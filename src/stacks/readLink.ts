import { type LinkingOptions, getStateFromPath as parsePath } from '@react-navigation/native';
import type { RootRouteParams, RouteName } from '@/core/navigation/routeParams';
import { isValidDateString } from '@/core/utils/dates';
import { parseParamAsInt } from '@/core/utils/parseParamAsInt';
import type { ServiceJourneyDeparture } from '@/domain/transit/callTypes';

const PREFIX = 'orv://';

/** The plain links: each names the screen that a tab opens with. */
export const linkConfig: LinkingOptions<RootRouteParams>['config'] = {
  screens: {
    Root_TabNavigatorStack: {
      screens: {
        TabNav_ProfileStack: { screens: { Profile_RootScreen: 'profile' } },
        TabNav_TicketingStack: {
          screens: {
            Ticketing_RootScreen: { screens: { TicketTabNav_AvailableFareContractsTabScreen: 'ticketing' } },
          },
        },
      },
    },
  },
};

interface Screen {
  name: RouteName;
  params?: object;
}

const inTab = (tab: RouteName, ...routes: Screen[]) => ({
  routes: [
    { name: 'Root_TabNavigatorStack' as const, state: { routes: [{ name: tab, state: { routes } }] } },
  ],
});

/** Where a purchase leads back to once the traveller has paid for it. */
export const isPaymentReturn = (url: string) => url.includes('purchase-callback');

/** The screens that an "orv://" link leads to. There are none for the return of a login. */
export const readLink = (url: string | null) =>
  url?.startsWith(PREFIX) ? getStateFromPath(url.slice(PREFIX.length)) : undefined;

function getStateFromPath(path: string) {
  if (path.includes('privacy')) {
    return inTab('TabNav_ProfileStack', { name: 'Profile_RootScreen' }, { name: 'Profile_PrivacyScreen' });
  }
  if (isPaymentReturn(path)) return parsePath('ticketing', linkConfig);
  if (!path.includes('widget')) return parsePath(path, linkConfig);
  if (path.includes('addFavoriteDeparture')) {
    return inTab(
      'TabNav_DashboardStack',
      { name: 'Dashboard_RootScreen' },
      { name: 'Dashboard_NearbyStopPlacesScreen', params: { mode: 'Favourite' } },
    );
  }
  return getResultStateFromPath(path);
}

/** The stop that a traveller pressed in the widget, and the departure when it was one. */
function getResultStateFromPath(path: string) {
  const query = readQuery(path);
  const place: Screen = {
    name: 'Departures_PlaceScreen',
    params: {
      place: { name: query.stopName, id: query.stopId },
      selectedQuayId: query.quayId,
      showOnlyFavoritesByDefault: true,
      mode: 'Departure',
    },
  };
  const departure = {
    serviceJourneyId: query.serviceJourneyId,
    date: query.date && isValidDateString(query.date) ? query.date : new Date().toISOString(),
    serviceDate: query.serviceDate,
    fromStopPosition: parseParamAsInt(query.fromStopPosition) ?? 0,
    toStopPosition: parseParamAsInt(query.toStopPosition),
  } as ServiceJourneyDeparture;
  const details: Screen = {
    name: 'Departures_DepartureDetailsScreen',
    params: { activeItemIndex: 0, items: [departure] },
  };
  return inTab(
    'TabNav_DeparturesStack',
    { name: 'Departures_NearbyStopPlacesScreen' },
    place,
    ...(path.includes('details') ? [details] : []),
  );
}

/** Never throws, whatever somebody has put into a link. A plain "+" is part of a time, not a space. */
const readQuery = (path: string): Record<string, string | undefined> =>
  Object.fromEntries(new URLSearchParams(path.split('?').slice(1).join('?').replaceAll('+', '%2B')));
