import { openRoute } from '@/core/navigation/openRoute';
import type { MapNavigation } from './types';

/** Where the sheets of the map tab lead to. */
export const mapNavigation: MapNavigation = {
  navigateToQuay: (place, { id }) =>
    openRoute('Map_PlaceScreen', { place, selectedQuayId: id, mode: 'Departure' }),
  navigateToDetails: (serviceJourneyId, serviceDate, date, fromStopPosition, isTripCancelled) => {
    if (!serviceJourneyId || !date) return;
    openRoute('Map_DepartureDetailsScreen', {
      items: [{ serviceJourneyId, serviceDate, date, fromStopPosition, isTripCancelled }],
      activeItemIndex: 0,
    });
  },
  navigateToTripSearch: (location, parameter) =>
    openRoute('Dashboard_TripSearchScreen', {
      [parameter]: location,
      callerRoute: { name: 'Map_RootScreen' },
    }),
};
