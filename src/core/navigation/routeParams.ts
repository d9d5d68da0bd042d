import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Location } from '@/core/location/types';
import type { MapFilter, ParkingViolation } from '@/domain/mobility/types';
import type { TicketRecipient } from '@/domain/ticketing/types';
import type { ServiceJourneyDeparture, StopPlace, StopPlacesMode } from '@/domain/transit/callTypes';
import type { TravelDetailsMapParams } from '@/domain/transit/serviceJourneyTypes';
import type { SearchTime, TripPattern } from '@/domain/transit/tripTypes';
import type { FavoriteChipType } from '@/features/favorites/FavoriteChips';
import type { FavoriteLocation } from '@/features/favorites/types';
import type { PurchaseMode, PurchaseSelection } from '@/features/purchase/types';

export type TransitionOverride = 'slide-from-bottom' | 'slide-from-right';

/** Any route may be opened with a transition of its own. */
interface Visit {
  transitionOverride?: TransitionOverride;
}

type ScooterHelp = { operatorId: string } & ({ vehicleId: string } | { bookingId: string });

type RootParams = {
  Root_TabNavigatorStack: NavigatorScreenParams<TabRouteParams> | undefined;
  Root_ExtendedOnboardingStack: undefined;
  Root_ConsiderTravelTokenChangeScreen: undefined;
  Root_SelectTravelTokenScreen: undefined;
  Root_LocationSearchByTextScreen: {
    label: string;
    callerRouteName: RouteName;
    callerRouteParam: string;
    initialLocation?: Location;
    includeJourneyHistory?: boolean;
    onlyStopPlacesCheckboxInitialState: boolean;
    favoriteChipTypes?: FavoriteChipType[];
  };
  Root_LocationSearchByMapScreen: {
    callerRouteName: RouteName;
    callerRouteParam: string;
    initialLocation?: Location;
  };
  Root_ScanQrCodeScreen: undefined;
  Root_PurchaseOverviewScreen: {
    selection: PurchaseSelection;
    mode: PurchaseMode;
    onFocusElement?: 'zones' | 'fromHarbor' | 'toHarbor';
  };
  Root_PurchaseConfirmationScreen: {
    selection: PurchaseSelection;
    mode: PurchaseMode;
    recipient?: TicketRecipient;
  };
  Root_PurchaseTariffZonesSearchByMapScreen: { selection: PurchaseSelection };
  Root_PurchaseTariffZonesSearchByTextScreen: { fromOrTo: 'from' | 'to'; selection: PurchaseSelection };
  Root_PurchaseHarborSearchScreen: { selection: PurchaseSelection };
  Root_PurchaseAsAnonymousConsequencesScreen: { showLoginButton: boolean };
  Root_FareContractDetailsScreen: { fareContractId: string };
  Root_TicketInformationScreen: { fareProductTypeConfigType: string; preassignedFareProductId?: string };
  Root_ReceiptScreen: { orderId: string; orderVersion: string };
  Root_AddEditFavoritePlaceScreen: { editItem?: FavoriteLocation; searchLocation?: Location };
  Root_SearchFavoritePlaceScreen: { searchLocation?: Location } | undefined;
  Root_ShareTravelHabitsScreen: undefined;
  Root_LoginAvailableFareContractWarningScreen: undefined;
  Root_LoginOptionsScreen: { showGoBack?: boolean } | undefined;
  Root_LoginPhoneInputScreen: undefined;
  Root_LoginConfirmCodeScreen: { phoneNumber: string };
  Root_LoginRequiredForFareProductScreen: { selection: PurchaseSelection };
  Root_ConfirmationScreen: {
    message: string;
    delayBeforeCompleted?: number;
    nextScreen: { screen: RouteName; params?: object };
  };
  Root_ScooterHelpScreen: ScooterHelp;
  Root_ShmoOnboardingScreen: undefined;
  Root_ContactScooterOperatorScreen: ScooterHelp;
  Root_ContactScooterOperatorConfirmationScreen: { operatorName: string };
  Root_ParkingViolationsSelectScreen: undefined;
  Root_ParkingViolationsPhotoScreen: { selectedViolations: ParkingViolation[] };
  Root_ParkingViolationsQrScreen: { selectedViolations: ParkingViolation[]; photo: string };
  Root_ParkingViolationsConfirmationScreen: { providerName?: string };
  Root_NotificationPermissionScreen: undefined;
  Root_LocationWhenInUsePermissionScreen: undefined;
  Root_ChooseTicketRecipientScreen: { selection: PurchaseSelection; mode: PurchaseMode };
  Root_ParkingPhotoScreen: { bookingId: string };
};

type TabParams = {
  TabNav_DashboardStack: NavigatorScreenParams<DashboardRouteParams> | undefined;
  TabNav_MapStack: NavigatorScreenParams<MapRouteParams> | undefined;
  TabNav_DeparturesStack: NavigatorScreenParams<DeparturesRouteParams> | undefined;
  TabNav_TicketingStack: NavigatorScreenParams<TicketingRouteParams> | undefined;
  TabNav_ProfileStack: NavigatorScreenParams<ProfileRouteParams> | undefined;
};

interface PlaceParams {
  place: StopPlace;
  selectedQuayId?: string;
  mode: StopPlacesMode;
}

interface DepartureDetailsParams {
  items: ServiceJourneyDeparture[];
  activeItemIndex: number;
}

interface TravelAidParams {
  serviceJourneyDeparture: ServiceJourneyDeparture;
}

interface TripPlaces {
  fromLocation?: Location;
  toLocation?: Location;
}

type DashboardParams = {
  Dashboard_RootScreen: TripPlaces | undefined;
  Dashboard_TripSearchScreen: TripPlaces & { searchTime?: SearchTime; callerRoute?: { name: RouteName } };
  Dashboard_TripDetailsScreen: { tripPattern: TripPattern };
  Dashboard_DepartureDetailsScreen: DepartureDetailsParams;
  Dashboard_TravelDetailsMapScreen: TravelDetailsMapParams;
  Dashboard_NearbyStopPlacesScreen: { location?: Location; mode: StopPlacesMode; onCloseRoute?: RouteName };
  Dashboard_PlaceScreen: PlaceParams & {
    onCloseRoute?: RouteName;
    addedFavoritesVisibleOnDashboard?: boolean;
  };
  Dashboard_FavoriteDeparturesScreen: undefined;
  Dashboard_TravelAidScreen: TravelAidParams;
};

type MapParams = {
  Map_RootScreen: { initialFilters?: MapFilter } | undefined;
  Map_PlaceScreen: PlaceParams;
  Map_DepartureDetailsScreen: DepartureDetailsParams;
  Map_TravelDetailsMapScreen: TravelDetailsMapParams;
  Map_TravelAidScreen: TravelAidParams;
};

type DeparturesParams = {
  Departures_NearbyStopPlacesScreen: { location?: Location; mode: StopPlacesMode };
  Departures_PlaceScreen: PlaceParams & { showOnlyFavoritesByDefault?: boolean };
  Departures_DepartureDetailsScreen: DepartureDetailsParams;
  Departures_TravelDetailsMapScreen: TravelDetailsMapParams;
  Departures_TravelAidScreen: TravelAidParams;
};

export type TicketHistoryMode = 'historical' | 'sent';

type TicketingParams = {
  Ticketing_NotEnabledScreen: undefined;
  Ticketing_RootScreen: NavigatorScreenParams<TicketTabRouteParams> | undefined;
  Ticketing_TicketHistoryScreen: { mode: TicketHistoryMode };
};

export type TicketTabRouteParams = {
  TicketTabNav_PurchaseTabScreen: undefined;
  TicketTabNav_AvailableFareContractsTabScreen: undefined;
};

type ProfileParams = {
  Profile_RootScreen: undefined;
  Profile_TicketHistoryScreen: { mode: TicketHistoryMode };
  Profile_TicketHistorySelectionScreen: undefined;
  Profile_BonusScreen: undefined;
  Profile_PaymentMethodsScreen: undefined;
  Profile_DeleteProfileScreen: undefined;
  Profile_EditProfileScreen: undefined;
  Profile_FavoriteListScreen: undefined;
  Profile_SortFavoritesScreen: undefined;
  Profile_FavoriteDeparturesScreen: undefined;
  Profile_SelectStartScreenScreen: undefined;
  Profile_TravelTokenScreen: undefined;
  Profile_AppearanceScreen: undefined;
  Profile_LanguageScreen: undefined;
  Profile_PrivacyScreen: undefined;
  Profile_NotificationsScreen: undefined;
  Profile_DefaultUserProfileScreen: undefined;
  Profile_EnrollmentScreen: undefined;
  Profile_DesignSystemScreen: undefined;
  Profile_FareContractsScreen: undefined;
  Profile_DebugInfoScreen: undefined;
  Profile_NearbyStopPlacesScreen: { location?: Location; mode: StopPlacesMode };
  Profile_PlaceScreen: PlaceParams;
  Profile_TravelAidScreen: undefined;
  Profile_TravelAidInformationScreen: undefined;
};

export type ExtendedOnboardingRouteParams = {
  ExtendedOnboarding_GoodToKnowScreen: undefined;
  ExtendedOnboarding_AlsoGoodToKnowScreen: undefined;
};

/** What a caller may hand over: the route's own parameters, and the way that it comes in. */
export type VisitParams<Params> = [Params] extends [undefined] ? Visit : NonNullable<Params> & Visit;
type Optional<Params> = VisitParams<Params> | Extract<Params, undefined>;
type Routes<Params> = { [Name in keyof Params]: Optional<Params[Name]> };

export type RootRouteParams = Pick<RootParams, 'Root_TabNavigatorStack'> &
  Routes<Omit<RootParams, 'Root_TabNavigatorStack'>>;
export type TabRouteParams = TabParams;
export type DashboardRouteParams = Routes<DashboardParams>;
export type MapRouteParams = Routes<MapParams>;
export type DeparturesRouteParams = Routes<DeparturesParams>;
export type TicketingRouteParams = TicketingParams;
export type ProfileRouteParams = Routes<ProfileParams>;

/** Every route of the app that a screen can open. */
export type RouteParams = RootParams &
  TabParams &
  DashboardParams &
  MapParams &
  DeparturesParams &
  TicketingParams &
  TicketTabRouteParams &
  ProfileParams;
export type RouteName = keyof RouteParams;
