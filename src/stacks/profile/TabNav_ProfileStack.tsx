import { openRoute } from '@/core/navigation/openRoute';
import type { ProfileRouteParams } from '@/core/navigation/routeParams';
import { Profile_DebugInfoScreen } from '@/features/debug/Profile_DebugInfoScreen';
import { Profile_DesignSystemScreen } from '@/features/debug/Profile_DesignSystemScreen';
import { Profile_FareContractsScreen } from '@/features/debug/Profile_FareContractsScreen';
import { FavoriteDeparturesScreenComponent } from '@/features/favorites/FavoriteDeparturesScreenComponent';
import { Profile_TravelTokenScreen } from '@/features/mobile-token/Profile_TravelTokenScreen';
import { Profile_BonusScreen } from '@/features/mobility/bonus/Profile_BonusScreen';
import { Profile_AppearanceScreen } from '@/features/profile/Profile_AppearanceScreen';
import { Profile_DefaultUserProfileScreen } from '@/features/profile/Profile_DefaultUserProfileScreen';
import { Profile_DeleteProfileScreen } from '@/features/profile/Profile_DeleteProfileScreen';
import { Profile_EditProfileScreen } from '@/features/profile/Profile_EditProfileScreen';
import { Profile_EnrollmentScreen } from '@/features/profile/Profile_EnrollmentScreen';
import { Profile_FavoriteListScreen } from '@/features/profile/Profile_FavoriteListScreen';
import { Profile_LanguageScreen } from '@/features/profile/Profile_LanguageScreen';
import { Profile_NotificationsScreen } from '@/features/profile/Profile_NotificationsScreen';
import { Profile_PrivacyScreen } from '@/features/profile/Profile_PrivacyScreen';
import { Profile_RootScreen } from '@/features/profile/Profile_RootScreen';
import { Profile_SelectStartScreenScreen } from '@/features/profile/Profile_SelectStartScreenScreen';
import { Profile_SortFavoritesScreen } from '@/features/profile/Profile_SortFavoritesScreen';
import { Profile_TicketHistorySelectionScreen } from '@/features/profile/Profile_TicketHistorySelectionScreen';
import { Profile_PaymentMethodsScreen } from '@/features/purchase/payment-methods/Profile_PaymentMethodsScreen';
import { Profile_TravelAidInformationScreen } from '@/features/travel-aid/Profile_TravelAidInformationScreen';
import { Profile_TravelAidScreen } from '@/features/travel-aid/Profile_TravelAidScreen';
import { createNearbyStopPlacesRoute } from '../shared/createNearbyStopPlacesRoute';
import { createPlaceRoute } from '../shared/createPlaceRoute';
import { TicketHistoryRoute } from '../shared/TicketHistoryRoute';
import { useAddFavoriteHeader } from '../shared/useAddFavoriteHeader';
import { type TabScreens, TabStack } from '../TabStack';

const FavoriteDeparturesRoute = () => (
  <FavoriteDeparturesScreenComponent
    onPressAddFavorite={() =>
      openRoute('Profile_NearbyStopPlacesScreen', { location: undefined, mode: 'Favourite' })
    }
  />
);

const screens: TabScreens<ProfileRouteParams> = {
  Profile_RootScreen,
  Profile_TicketHistoryScreen: TicketHistoryRoute,
  Profile_TicketHistorySelectionScreen,
  Profile_BonusScreen,
  Profile_PaymentMethodsScreen,
  Profile_DeleteProfileScreen,
  Profile_EditProfileScreen,
  Profile_FavoriteListScreen,
  Profile_SortFavoritesScreen,
  Profile_FavoriteDeparturesScreen: FavoriteDeparturesRoute,
  Profile_SelectStartScreenScreen,
  Profile_TravelTokenScreen,
  Profile_AppearanceScreen,
  Profile_LanguageScreen,
  Profile_PrivacyScreen,
  Profile_NotificationsScreen,
  Profile_DefaultUserProfileScreen,
  Profile_EnrollmentScreen,
  Profile_DesignSystemScreen,
  Profile_FareContractsScreen,
  Profile_DebugInfoScreen,
  Profile_NearbyStopPlacesScreen: createNearbyStopPlacesRoute('Profile', useAddFavoriteHeader),
  Profile_PlaceScreen: createPlaceRoute('Profile'),
  Profile_TravelAidScreen,
  Profile_TravelAidInformationScreen,
};

export const TabNav_ProfileStack = () => <TabStack screens={screens} />;
