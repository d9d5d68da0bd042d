import { openRoute } from '@/core/navigation/openRoute';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { DepartureDetailsScreenComponent } from '@/features/departures/DepartureDetailsScreenComponent';
import type { RouteProps, SharingTab } from './RouteProps';

export const createDepartureDetailsRoute = (tab: SharingTab) =>
  function DepartureDetailsRoute({
    route,
    navigation,
  }: RouteProps<DashboardRouteParams['Dashboard_DepartureDetailsScreen']>) {
    return (
      <DepartureDetailsScreenComponent
        {...route.params}
        onPressDetailsMap={(params) => openRoute(`${tab}_TravelDetailsMapScreen`, params)}
        onPressQuay={(place, selectedQuayId) =>
          navigation.push(`${tab}_PlaceScreen`, { place, selectedQuayId, mode: 'Departure' })
        }
        onPressTravelAid={(serviceJourneyDeparture) =>
          navigation.push(`${tab}_TravelAidScreen`, { serviceJourneyDeparture })
        }
      />
    );
  };
