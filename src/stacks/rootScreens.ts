import type { ComponentType } from 'react';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { Root_LoginOptionsScreen } from '@/features/login/Root_LoginOptionsScreen';
import { laterScreen } from './laterScreen';
import { Root_TabNavigatorStack } from './Root_TabNavigatorStack';

type Screens = Partial<Record<keyof RootRouteParams, ComponentType<any>>>;

/** They rise from the bottom. */
export const screensFromBottom: Screens = {
  Root_TabNavigatorStack,
  Root_ExtendedOnboardingStack: laterScreen('Root_ExtendedOnboardingStack'),
  Root_ConsiderTravelTokenChangeScreen: laterScreen('Root_ConsiderTravelTokenChangeScreen'),
  Root_SelectTravelTokenScreen: laterScreen('Root_SelectTravelTokenScreen'),
  Root_LocationSearchByTextScreen: laterScreen('Root_LocationSearchByTextScreen'),
  Root_ScanQrCodeScreen: laterScreen('Root_ScanQrCodeScreen'),
  Root_PurchaseOverviewScreen: laterScreen('Root_PurchaseOverviewScreen'),
  Root_FareContractDetailsScreen: laterScreen('Root_FareContractDetailsScreen'),
  Root_TicketInformationScreen: laterScreen('Root_TicketInformationScreen'),
  Root_ReceiptScreen: laterScreen('Root_ReceiptScreen'),
  Root_AddEditFavoritePlaceScreen: laterScreen('Root_AddEditFavoritePlaceScreen'),
  Root_SearchFavoritePlaceScreen: laterScreen('Root_SearchFavoritePlaceScreen'),
  Root_ShareTravelHabitsScreen: laterScreen('Root_ShareTravelHabitsScreen'),
  Root_LoginAvailableFareContractWarningScreen: laterScreen('Root_LoginAvailableFareContractWarningScreen'),
  Root_LoginOptionsScreen,
  Root_LoginRequiredForFareProductScreen: laterScreen('Root_LoginRequiredForFareProductScreen'),
  Root_ConfirmationScreen: laterScreen('Root_ConfirmationScreen'),
  Root_ScooterHelpScreen: laterScreen('Root_ScooterHelpScreen'),
  Root_ShmoOnboardingScreen: laterScreen('Root_ShmoOnboardingScreen'),
  Root_ContactScooterOperatorScreen: laterScreen('Root_ContactScooterOperatorScreen'),
  Root_ContactScooterOperatorConfirmationScreen: laterScreen('Root_ContactScooterOperatorConfirmationScreen'),
  Root_ParkingViolationsSelectScreen: laterScreen('Root_ParkingViolationsSelectScreen'),
  Root_ParkingViolationsPhotoScreen: laterScreen('Root_ParkingViolationsPhotoScreen'),
  Root_ParkingViolationsQrScreen: laterScreen('Root_ParkingViolationsQrScreen'),
  Root_ParkingViolationsConfirmationScreen: laterScreen('Root_ParkingViolationsConfirmationScreen'),
  Root_NotificationPermissionScreen: laterScreen('Root_NotificationPermissionScreen'),
  Root_LocationWhenInUsePermissionScreen: laterScreen('Root_LocationWhenInUsePermissionScreen'),
  Root_ParkingPhotoScreen: laterScreen('Root_ParkingPhotoScreen'),
};

/** They slide in as the next step of what is open. */
export const screensFromRight: Screens = {
  Root_LocationSearchByMapScreen: laterScreen('Root_LocationSearchByMapScreen'),
  Root_PurchaseConfirmationScreen: laterScreen('Root_PurchaseConfirmationScreen'),
  Root_PurchaseTariffZonesSearchByMapScreen: laterScreen('Root_PurchaseTariffZonesSearchByMapScreen'),
  Root_PurchaseTariffZonesSearchByTextScreen: laterScreen('Root_PurchaseTariffZonesSearchByTextScreen'),
  Root_PurchaseHarborSearchScreen: laterScreen('Root_PurchaseHarborSearchScreen'),
  Root_PurchaseAsAnonymousConsequencesScreen: laterScreen('Root_PurchaseAsAnonymousConsequencesScreen'),
  Root_LoginPhoneInputScreen: laterScreen('Root_LoginPhoneInputScreen'),
  Root_LoginConfirmCodeScreen: laterScreen('Root_LoginConfirmCodeScreen'),
  Root_ChooseTicketRecipientScreen: laterScreen('Root_ChooseTicketRecipientScreen'),
};
