import { createStackNavigator } from '@react-navigation/stack';
import { openRoute } from '@/core/navigation/openRoute';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { FavoriteDeparturesScreenComponent } from '@/features/favorites/FavoriteDeparturesScreenComponent';
import { Dashboard_RootScreen } from '@/features/trip-search/Dashboard_RootScreen';
import { lazyScreen, screenLayout } from '../lazyScreen';
import { screenOptions } from '../screenOptions';
import { createDepartureDetailsRoute } from '../shared/createDepartureDetailsRoute';
import { createNearbyStopPlacesRoute } from '../shared/createNearbyStopPlacesRoute';
import { createPlaceRoute } from '../shared/createPlaceRoute';
import { TravelAidRoute } from '../shared/TravelAidRoute';
import { useAddFavoriteHeader } from '../shared/useAddFavoriteHeader';

const Stack = createStackNavigator<DashboardRouteParams>();

const Dashboard_TripSearchScreen = lazyScreen(
  async () => (await import('@/features/trip-search/Dashboard_TripSearchScreen')).Dashboard_TripSearchScreen,
);
const Dashboard_TripDetailsScreen = lazyScreen(
  async () =>
    (await import('@/features/trip-details/Dashboard_TripDetailsScreen')).Dashboard_TripDetailsScreen,
);
const TravelDetailsMapRoute = lazyScreen(
  async () => (await import('../shared/TravelDetailsMapRoute')).TravelDetailsMapRoute,
);
const DepartureDetailsRoute = createDepartureDetailsRoute('Dashboard');
const PlaceRoute = createPlaceRoute('Dashboard');
const NearbyStopPlacesRoute = createNearbyStopPlacesRoute('Dashboard', useAddFavoriteHeader);

export const TabNav_DashboardStack = () => (
  <Stack.Navigator
    screenLayout={screenLayout}
    screenOptions={screenOptions('slide-from-right', { headerShown: false })}
  >
    <Stack.Screen name="Dashboard_RootScreen" component={Dashboard_RootScreen} />
    <Stack.Screen name="Dashboard_TripSearchScreen" component={Dashboard_TripSearchScreen} />
    <Stack.Screen name="Dashboard_TripDetailsScreen" component={Dashboard_TripDetailsScreen} />
    <Stack.Screen name="Dashboard_DepartureDetailsScreen" component={DepartureDetailsRoute} />
    <Stack.Screen name="Dashboard_TravelDetailsMapScreen" component={TravelDetailsMapRoute} />
    <Stack.Screen name="Dashboard_NearbyStopPlacesScreen" component={NearbyStopPlacesRoute} />
    <Stack.Screen name="Dashboard_PlaceScreen" component={PlaceRoute} />
    <Stack.Screen name="Dashboard_FavoriteDeparturesScreen" component={FavoriteDeparturesRoute} />
    <Stack.Screen name="Dashboard_TravelAidScreen" component={TravelAidRoute} />
  </Stack.Navigator>
);

const FavoriteDeparturesRoute = () => (
  <FavoriteDeparturesScreenComponent
    onPressAddFavorite={() =>
      openRoute('Dashboard_NearbyStopPlacesScreen', {
        location: undefined,
        mode: 'Favourite',
        onCloseRoute: 'Dashboard_FavoriteDeparturesScreen',
      })
    }
  />
);
