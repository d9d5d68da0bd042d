import { createStackNavigator } from '@react-navigation/stack';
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
import { screenLayout } from '../lazyScreen';
import { screenOptions } from '../screenOptions';
import { createNearbyStopPlacesRoute } from '../shared/createNearbyStopPlacesRoute';
import { createPlaceRoute } from '../shared/createPlaceRoute';
import { TicketHistoryRoute } from '../shared/TicketHistoryRoute';
import { useAddFavoriteHeader } from '../shared/useAddFavoriteHeader';

const Stack = createStackNavigator<ProfileRouteParams>();

const NearbyStopPlacesRoute = createNearbyStopPlacesRoute('Profile', useAddFavoriteHeader);
const PlaceRoute = createPlaceRoute('Profile');

export const TabNav_ProfileStack = () => (
  <Stack.Navigator
    screenLayout={screenLayout}
    screenOptions={screenOptions('slide-from-right', { headerShown: false })}
  >
    <Stack.Screen name="Profile_RootScreen" component={Profile_RootScreen} />
    <Stack.Screen name="Profile_TicketHistoryScreen" component={TicketHistoryRoute} />
    <Stack.Screen
      name="Profile_TicketHistorySelectionScreen"
      component={Profile_TicketHistorySelectionScreen}
    />
    <Stack.Screen name="Profile_BonusScreen" component={Profile_BonusScreen} />
    <Stack.Screen name="Profile_PaymentMethodsScreen" component={Profile_PaymentMethodsScreen} />
    <Stack.Screen name="Profile_DeleteProfileScreen" component={Profile_DeleteProfileScreen} />
    <Stack.Screen name="Profile_EditProfileScreen" component={Profile_EditProfileScreen} />
    <Stack.Screen name="Profile_FavoriteListScreen" component={Profile_FavoriteListScreen} />
    <Stack.Screen name="Profile_SortFavoritesScreen" component={Profile_SortFavoritesScreen} />
    <Stack.Screen name="Profile_FavoriteDeparturesScreen" component={FavoriteDeparturesRoute} />
    <Stack.Screen name="Profile_SelectStartScreenScreen" component={Profile_SelectStartScreenScreen} />
    <Stack.Screen name="Profile_TravelTokenScreen" component={Profile_TravelTokenScreen} />
    <Stack.Screen name="Profile_AppearanceScreen" component={Profile_AppearanceScreen} />
    <Stack.Screen name="Profile_LanguageScreen" component={Profile_LanguageScreen} />
    <Stack.Screen name="Profile_PrivacyScreen" component={Profile_PrivacyScreen} />
    <Stack.Screen name="Profile_NotificationsScreen" component={Profile_NotificationsScreen} />
    <Stack.Screen name="Profile_DefaultUserProfileScreen" component={Profile_DefaultUserProfileScreen} />
    <Stack.Screen name="Profile_EnrollmentScreen" component={Profile_EnrollmentScreen} />
    <Stack.Screen name="Profile_DesignSystemScreen" component={Profile_DesignSystemScreen} />
    <Stack.Screen name="Profile_FareContractsScreen" component={Profile_FareContractsScreen} />
    <Stack.Screen name="Profile_DebugInfoScreen" component={Profile_DebugInfoScreen} />
    <Stack.Screen name="Profile_NearbyStopPlacesScreen" component={NearbyStopPlacesRoute} />
    <Stack.Screen name="Profile_PlaceScreen" component={PlaceRoute} />
    <Stack.Screen name="Profile_TravelAidScreen" component={Profile_TravelAidScreen} />
    <Stack.Screen name="Profile_TravelAidInformationScreen" component={Profile_TravelAidInformationScreen} />
  </Stack.Navigator>
);

const FavoriteDeparturesRoute = () => (
  <FavoriteDeparturesScreenComponent
    onPressAddFavorite={() =>
      openRoute('Profile_NearbyStopPlacesScreen', { location: undefined, mode: 'Favourite' })
    }
  />
);
