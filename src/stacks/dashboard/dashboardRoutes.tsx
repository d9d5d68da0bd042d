import { openRoute } from '@/core/navigation/openRoute';
import { FavoriteDeparturesScreenComponent } from '@/features/favorites/FavoriteDeparturesScreenComponent';
import { createDepartureDetailsRoute } from '../shared/createDepartureDetailsRoute';
import { createNearbyStopPlacesRoute } from '../shared/createNearbyStopPlacesRoute';
import { createPlaceRoute } from '../shared/createPlaceRoute';
import { useAddFavoriteHeader } from '../shared/useAddFavoriteHeader';

export const Dashboard_DepartureDetailsScreen = createDepartureDetailsRoute('Dashboard');
export const Dashboard_NearbyStopPlacesScreen = createNearbyStopPlacesRoute(
  'Dashboard',
  useAddFavoriteHeader,
);
export const Dashboard_PlaceScreen = createPlaceRoute('Dashboard');

export const Dashboard_FavoriteDeparturesScreen = () => (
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
