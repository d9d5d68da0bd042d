import { createStackNavigator } from '@react-navigation/stack';
import { openRoute } from '@/core/navigation/openRoute';
import type { ProfileRouteParams } from '@/core/navigation/routeParams';
import { FavoriteDeparturesScreenComponent } from '@/features/favorites/FavoriteDeparturesScreenComponent';
import { Profile_RootScreen } from '@/features/profile/Profile_RootScreen';
import { lazyScreen, screenLayout } from '../lazyScreen';
import { screenOptions } from '../screenOptions';
import { createNearbyStopPlacesRoute } from '../shared/createNearbyStopPlacesRoute';
import { createPlaceRoute } from '../shared/createPlaceRoute';
import { useAddFavoriteHeader } from '../shared/useAddFavoriteHeader';
import { TicketHistoryRoute } from '../shared/TicketHistoryRoute';

const Stack = createStackNavigator<ProfileRouteParams>();

const Profile_TicketHistorySelectionScreen = lazyScreen(
  async () =>
    (await import('@/features/profile/Profile_TicketHistorySelectionScreen'))
      .Profile_TicketHistorySelectionScreen,
);
const Profile_BonusScreen = lazyScreen(
  async () => (await import('@/features/mobility/Profile_BonusScreen')).Profile_BonusScreen,
);
const Profile_PaymentMethodsScreen = lazyScreen(
  async () => (await import('@/features/purchase/Profile_PaymentMethodsScreen')).Profile_PaymentMethodsScreen,
);
const Profile_DeleteProfileScreen = lazyScreen(
  async () => (await import('@/features/profile/Profile_DeleteProfileScreen')).Profile_DeleteProfileScreen,
);
const Profile_EditProfileScreen = lazyScreen(
  async () => (await import('@/features/profile/Profile_EditProfileScreen')).Profile_EditProfileScreen,
);
const Profile_FavoriteListScreen = lazyScreen(
  async () => (await import('@/features/profile/Profile_FavoriteListScreen')).Profile_FavoriteListScreen,
);
const Profile_SortFavoritesScreen = lazyScreen(
  async () => (await import('@/features/profile/Profile_SortFavoritesScreen')).Profile_SortFavoritesScreen,
);
const Profile_SelectStartScreenScreen = lazyScreen(
  async () =>
    (await import('@/features/profile/Profile_SelectStartScreenScreen')).Profile_SelectStartScreenScreen,
);
const Profile_TravelTokenScreen = lazyScreen(
  async () => (await import('@/features/mobile-token/Profile_TravelTokenScreen')).Profile_TravelTokenScreen,
);
const Profile_AppearanceScreen = lazyScreen(
  async () => (await import('@/features/profile/Profile_AppearanceScreen')).Profile_AppearanceScreen,
);
const Profile_LanguageScreen = lazyScreen(
  async () => (await import('@/features/profile/Profile_LanguageScreen')).Profile_LanguageScreen,
);
const Profile_PrivacyScreen = lazyScreen(
  async () => (await import('@/features/profile/Profile_PrivacyScreen')).Profile_PrivacyScreen,
);
const Profile_NotificationsScreen = lazyScreen(
  async () => (await import('@/features/profile/Profile_NotificationsScreen')).Profile_NotificationsScreen,
);
const Profile_DefaultUserProfileScreen = lazyScreen(
  async () =>
    (await import('@/features/profile/Profile_DefaultUserProfileScreen')).Profile_DefaultUserProfileScreen,
);
const Profile_EnrollmentScreen = lazyScreen(
  async () => (await import('@/features/profile/Profile_EnrollmentScreen')).Profile_EnrollmentScreen,
);
const Profile_DesignSystemScreen = lazyScreen(
  async () => (await import('@/features/debug/Profile_DesignSystemScreen')).Profile_DesignSystemScreen,
);
const Profile_FareContractsScreen = lazyScreen(
  async () => (await import('@/features/debug/Profile_FareContractsScreen')).Profile_FareContractsScreen,
);
const Profile_DebugInfoScreen = lazyScreen(
  async () => (await import('@/features/debug/Profile_DebugInfoScreen')).Profile_DebugInfoScreen,
);
const Profile_TravelAidScreen = lazyScreen(
  async () => (await import('@/features/travel-aid/Profile_TravelAidScreen')).Profile_TravelAidScreen,
);
const Profile_TravelAidInformationScreen = lazyScreen(
  async () =>
    (await import('@/features/travel-aid/Profile_TravelAidInformationScreen'))
      .Profile_TravelAidInformationScreen,
);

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
