import { openRoute } from '@/core/navigation/openRoute';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { NearbyStopPlacesScreenComponent } from '@/features/departures/NearbyStopPlacesScreenComponent';
import { NearbyTexts } from '@/features/departures/NearbyTexts';
import { useOnlySingleLocation } from '@/features/location/useLocationSearchValue';
import type { ScreenHeaderProps } from '@/ui/components/ScreenHeader';
import type { RouteProps } from './RouteProps';

type Params = DashboardRouteParams['Dashboard_NearbyStopPlacesScreen'];
type Tab = 'Dashboard' | 'Departures' | 'Profile';

export const createNearbyStopPlacesRoute = (tab: Tab, useHeader: () => ScreenHeaderProps) =>
  function NearbyStopPlacesRoute({ route, navigation }: RouteProps<Params>) {
    const { mode, onCloseRoute } = route.params;
    const { t } = useTranslation();
    const location = useOnlySingleLocation('location');
    return (
      <NearbyStopPlacesScreenComponent
        location={location}
        mode={mode}
        headerProps={useHeader()}
        onPressLocationSearch={(initialLocation) =>
          openRoute('Root_LocationSearchByTextScreen', {
            label: t(NearbyTexts.search.label),
            callerRouteName: `${tab}_NearbyStopPlacesScreen`,
            callerRouteParam: 'location',
            initialLocation,
            onlyStopPlacesCheckboxInitialState: true,
          })
        }
        onSelectStopPlace={(place) =>
          openRoute(`${tab}_PlaceScreen`, { place, mode, ...(onCloseRoute && { onCloseRoute }) })
        }
        onUpdateLocation={(newLocation) => navigation.setParams({ location: newLocation })}
        onAddFavoritePlace={() => openRoute('Root_SearchFavoritePlaceScreen')}
      />
    );
  };
