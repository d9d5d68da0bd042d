import { returnToRoute } from '@/core/navigation/openRoute';
import type { DashboardRouteParams, DeparturesRouteParams } from '@/core/navigation/routeParams';
import { PlaceScreenComponent } from '@/features/departures/PlaceScreenComponent';
import type { RouteProps, SharingTab } from './RouteProps';

type Params = DashboardRouteParams['Dashboard_PlaceScreen'] & DeparturesRouteParams['Departures_PlaceScreen'];

export const createPlaceRoute = (tab: SharingTab | 'Profile') =>
  function PlaceRoute({ route, navigation }: RouteProps<Params>) {
    const { mode } = route.params;
    const onCloseRoute = tab === 'Profile' ? 'Profile_FavoriteDeparturesScreen' : route.params.onCloseRoute;
    const dashboardParams =
      tab === 'Dashboard' ? { onCloseRoute, addedFavoritesVisibleOnDashboard: true } : undefined;
    return (
      <PlaceScreenComponent
        {...route.params}
        {...dashboardParams}
        onPressQuay={(place, selectedQuayId, isShownInPlace) =>
          isShownInPlace
            ? navigation.setParams({ selectedQuayId })
            : navigation.push(`${tab}_PlaceScreen`, { place, selectedQuayId, mode, ...dashboardParams })
        }
        onPressDeparture={
          tab === 'Profile'
            ? undefined
            : (items, activeItemIndex) =>
                navigation.push(`${tab}_DepartureDetailsScreen`, { items, activeItemIndex })
        }
        onPressClose={onCloseRoute && (() => returnToRoute(onCloseRoute))}
      />
    );
  };
