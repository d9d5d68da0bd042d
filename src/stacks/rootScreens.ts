import type { ComponentType } from 'react';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { lazyScreen } from './lazyScreen';
import { Root_TabNavigatorStack } from './Root_TabNavigatorStack';

interface RootScreen {
  name: keyof RootRouteParams;
  component: ComponentType<any>;
  /** Slides in as the next step of what is open; all others rise from the bottom. */
  isFromRight?: true;
}

export const rootScreens: RootScreen[] = [
  { name: 'Root_TabNavigatorStack', component: Root_TabNavigatorStack },
  {
    name: 'Root_ExtendedOnboardingStack',
    component: lazyScreen(
      async () =>
        (await import('@/features/onboarding/Root_ExtendedOnboardingStack')).Root_ExtendedOnboardingStack,
    ),
  },
  {
    name: 'Root_ConsiderTravelTokenChangeScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/mobile-token/Root_ConsiderTravelTokenChangeScreen'))
          .Root_ConsiderTravelTokenChangeScreen,
    ),
  },
  {
    name: 'Root_SelectTravelTokenScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/mobile-token/Root_SelectTravelTokenScreen')).Root_SelectTravelTokenScreen,
    ),
  },
  {
    name: 'Root_LocationSearchByTextScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/location/search/Root_LocationSearchByTextScreen'))
          .Root_LocationSearchByTextScreen,
    ),
  },
  {
    name: 'Root_LocationSearchByMapScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/location/search/Root_LocationSearchByMapScreen'))
          .Root_LocationSearchByMapScreen,
    ),
    isFromRight: true,
  },
  {
    name: 'Root_ScanQrCodeScreen',
    component: lazyScreen(
      async () => (await import('@/features/mobility/Root_ScanQrCodeScreen')).Root_ScanQrCodeScreen,
    ),
  },
  {
    name: 'Root_PurchaseOverviewScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/purchase/Root_PurchaseOverviewScreen')).Root_PurchaseOverviewScreen,
    ),
  },
  {
    name: 'Root_PurchaseConfirmationScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/purchase/Root_PurchaseConfirmationScreen')).Root_PurchaseConfirmationScreen,
    ),
    isFromRight: true,
  },
  {
    name: 'Root_PurchaseTariffZonesSearchByMapScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/purchase/Root_PurchaseTariffZonesSearchByMapScreen'))
          .Root_PurchaseTariffZonesSearchByMapScreen,
    ),
    isFromRight: true,
  },
  {
    name: 'Root_PurchaseTariffZonesSearchByTextScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/purchase/Root_PurchaseTariffZonesSearchByTextScreen'))
          .Root_PurchaseTariffZonesSearchByTextScreen,
    ),
    isFromRight: true,
  },
  {
    name: 'Root_PurchaseHarborSearchScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/purchase/Root_PurchaseHarborSearchScreen')).Root_PurchaseHarborSearchScreen,
    ),
    isFromRight: true,
  },
  {
    name: 'Root_PurchaseAsAnonymousConsequencesScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/login/Root_PurchaseAsAnonymousConsequencesScreen'))
          .Root_PurchaseAsAnonymousConsequencesScreen,
    ),
    isFromRight: true,
  },
  {
    name: 'Root_FareContractDetailsScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/fare-contracts/Root_FareContractDetailsScreen'))
          .Root_FareContractDetailsScreen,
    ),
  },
  {
    name: 'Root_TicketInformationScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/fare-contracts/Root_TicketInformationScreen')).Root_TicketInformationScreen,
    ),
  },
  {
    name: 'Root_ReceiptScreen',
    component: lazyScreen(
      async () => (await import('@/features/fare-contracts/Root_ReceiptScreen')).Root_ReceiptScreen,
    ),
  },
  {
    name: 'Root_AddEditFavoritePlaceScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/favorites/Root_AddEditFavoritePlaceScreen'))
          .Root_AddEditFavoritePlaceScreen,
    ),
  },
  {
    name: 'Root_SearchFavoritePlaceScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/favorites/Root_SearchFavoritePlaceScreen')).Root_SearchFavoritePlaceScreen,
    ),
  },
  {
    name: 'Root_ShareTravelHabitsScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/onboarding/Root_ShareTravelHabitsScreen')).Root_ShareTravelHabitsScreen,
    ),
  },
  {
    name: 'Root_LoginAvailableFareContractWarningScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/login/Root_LoginAvailableFareContractWarningScreen'))
          .Root_LoginAvailableFareContractWarningScreen,
    ),
  },
  {
    name: 'Root_LoginOptionsScreen',
    component: lazyScreen(
      async () => (await import('@/features/login/Root_LoginOptionsScreen')).Root_LoginOptionsScreen,
    ),
  },
  {
    name: 'Root_LoginPhoneInputScreen',
    component: lazyScreen(
      async () => (await import('@/features/login/Root_LoginPhoneInputScreen')).Root_LoginPhoneInputScreen,
    ),
    isFromRight: true,
  },
  {
    name: 'Root_LoginConfirmCodeScreen',
    component: lazyScreen(
      async () => (await import('@/features/login/Root_LoginConfirmCodeScreen')).Root_LoginConfirmCodeScreen,
    ),
    isFromRight: true,
  },
  {
    name: 'Root_LoginRequiredForFareProductScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/login/Root_LoginRequiredForFareProductScreen'))
          .Root_LoginRequiredForFareProductScreen,
    ),
  },
  {
    name: 'Root_ConfirmationScreen',
    component: lazyScreen(
      async () => (await import('@/ui/components/Root_ConfirmationScreen')).Root_ConfirmationScreen,
    ),
  },
  {
    name: 'Root_ScooterHelpScreen',
    component: lazyScreen(
      async () => (await import('@/features/mobility/Root_ScooterHelpScreen')).Root_ScooterHelpScreen,
    ),
  },
  {
    name: 'Root_ShmoOnboardingScreen',
    component: lazyScreen(
      async () => (await import('@/features/mobility/Root_ShmoOnboardingScreen')).Root_ShmoOnboardingScreen,
    ),
  },
  {
    name: 'Root_ContactScooterOperatorScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/mobility/Root_ContactScooterOperatorScreen'))
          .Root_ContactScooterOperatorScreen,
    ),
  },
  {
    name: 'Root_ContactScooterOperatorConfirmationScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/mobility/Root_ContactScooterOperatorConfirmationScreen'))
          .Root_ContactScooterOperatorConfirmationScreen,
    ),
  },
  {
    name: 'Root_ParkingViolationsSelectScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/mobility/Root_ParkingViolationsSelectScreen'))
          .Root_ParkingViolationsSelectScreen,
    ),
  },
  {
    name: 'Root_ParkingViolationsPhotoScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/mobility/Root_ParkingViolationsPhotoScreen'))
          .Root_ParkingViolationsPhotoScreen,
    ),
  },
  {
    name: 'Root_ParkingViolationsQrScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/mobility/Root_ParkingViolationsQrScreen')).Root_ParkingViolationsQrScreen,
    ),
  },
  {
    name: 'Root_ParkingViolationsConfirmationScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/mobility/Root_ParkingViolationsConfirmationScreen'))
          .Root_ParkingViolationsConfirmationScreen,
    ),
  },
  {
    name: 'Root_NotificationPermissionScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/onboarding/Root_NotificationPermissionScreen'))
          .Root_NotificationPermissionScreen,
    ),
  },
  {
    name: 'Root_LocationWhenInUsePermissionScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/onboarding/Root_LocationWhenInUsePermissionScreen'))
          .Root_LocationWhenInUsePermissionScreen,
    ),
  },
  {
    name: 'Root_ChooseTicketRecipientScreen',
    component: lazyScreen(
      async () =>
        (await import('@/features/purchase/Root_ChooseTicketRecipientScreen'))
          .Root_ChooseTicketRecipientScreen,
    ),
    isFromRight: true,
  },
  {
    name: 'Root_ParkingPhotoScreen',
    component: lazyScreen(
      async () => (await import('@/features/mobility/Root_ParkingPhotoScreen')).Root_ParkingPhotoScreen,
    ),
  },
];
