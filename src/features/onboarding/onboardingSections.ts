import { Platform } from 'react-native';
import type { AuthenticationType } from '@/core/auth/AuthContext';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import type { MobileTokenStatus } from '@/domain/mobile-token/types';
import type { NotificationPermissionStatus } from '@/features/notifications/NotificationContext';
import type { LocationPermission } from '@/platform/locationPermission';

export type OnboardingSectionId =
  | 'extendedOnboarding'
  | 'userCreation'
  | 'locationWhenInUsePermission'
  | 'shareTravelHabits'
  | 'notificationPermission'
  | 'mobileToken'
  | 'mobileTokenWithoutTravelcard';

/** What decides which steps are due. */
export interface ShouldShowArgs {
  hasFareContractWithActivatedNotification: boolean;
  pushNotificationPermissionStatus: NotificationPermissionStatus;
  isOnboardingLoginEnabled: boolean;
  isPushNotificationsEnabled: boolean;
  /** Nothing until it has first been read. */
  locationPermissionStatus: LocationPermission | null;
  authenticationType: AuthenticationType;
  extendedOnboardingEnabled: boolean;
  shouldShowShareTravelHabitsScreen: boolean;
  travelCardDisabled: boolean;
  userCreationIsOnboarded: boolean;
  mobileTokenStatus: MobileTokenStatus;
}

export interface OnboardingScreen {
  name: keyof RootRouteParams;
  params?: object;
}

/** A step that each traveller goes through once. */
export interface OnboardingSection {
  onboardingSectionId: OnboardingSectionId;
  isOnboardedStoreKey: string;
  initialScreen: OnboardingScreen;
  /** Comes before the traveller enters the app, so there are no tabs below it. */
  shouldShowBeforeUserCreated?: true;
  shouldShowPredicate: (args: ShouldShowArgs) => boolean;
}

export interface LoadedOnboardingSection extends OnboardingSection {
  isOnboarded: boolean;
}

const isTravelTokenElsewhere = ({ mobileTokenStatus, authenticationType }: ShouldShowArgs) =>
  mobileTokenStatus === 'success-not-inspectable' && authenticationType === 'phone';

export const onboardingSectionsInPrioritizedOrder: OnboardingSection[] = [
  {
    onboardingSectionId: 'extendedOnboarding',
    isOnboardedStoreKey: '@ORV_extended_onboarding_onboarded',
    initialScreen: { name: 'Root_ExtendedOnboardingStack' },
    shouldShowBeforeUserCreated: true,
    shouldShowPredicate: ({ extendedOnboardingEnabled, userCreationIsOnboarded }) =>
      extendedOnboardingEnabled && !userCreationIsOnboarded,
  },
  {
    onboardingSectionId: 'userCreation',
    isOnboardedStoreKey: '@ORV_onboarded',
    initialScreen: { name: 'Root_LoginOptionsScreen', params: {} },
    shouldShowBeforeUserCreated: true,
    shouldShowPredicate: ({ isOnboardingLoginEnabled, authenticationType }) =>
      isOnboardingLoginEnabled && authenticationType === 'anonymous',
  },
  {
    onboardingSectionId: 'locationWhenInUsePermission',
    isOnboardedStoreKey: '@ORV_location_when_in_use_permission_onboarded',
    initialScreen: { name: 'Root_LocationWhenInUsePermissionScreen' },
    shouldShowPredicate: ({ locationPermissionStatus }) => locationPermissionStatus === 'denied',
  },
  {
    onboardingSectionId: 'shareTravelHabits',
    isOnboardedStoreKey: '@ORV_share_travel_habits_onboarded',
    initialScreen: { name: 'Root_ShareTravelHabitsScreen' },
    shouldShowPredicate: ({ shouldShowShareTravelHabitsScreen }) => shouldShowShareTravelHabitsScreen,
  },
  {
    onboardingSectionId: 'notificationPermission',
    isOnboardedStoreKey: '@ORV_notification_permission_onboarded',
    initialScreen: { name: 'Root_NotificationPermissionScreen' },
    shouldShowPredicate: ({
      isPushNotificationsEnabled,
      pushNotificationPermissionStatus,
      hasFareContractWithActivatedNotification,
    }) =>
      isPushNotificationsEnabled &&
      // Only iOS tells "never asked" from "refused".
      pushNotificationPermissionStatus === (Platform.OS === 'ios' ? 'undetermined' : 'denied') &&
      hasFareContractWithActivatedNotification,
  },
  {
    onboardingSectionId: 'mobileToken',
    isOnboardedStoreKey: '@ORV_mobile_token_onboarded',
    initialScreen: { name: 'Root_ConsiderTravelTokenChangeScreen' },
    shouldShowPredicate: (args) => isTravelTokenElsewhere(args) && !args.travelCardDisabled,
  },
  {
    onboardingSectionId: 'mobileTokenWithoutTravelcard',
    isOnboardedStoreKey: '@ORV_mobile_token_without_travelcard_onboarded',
    initialScreen: { name: 'Root_ConsiderTravelTokenChangeScreen' },
    shouldShowPredicate: (args) => isTravelTokenElsewhere(args) && args.travelCardDisabled,
  },
];

export const getOnboardingSectionIsOnboarded = (
  sections: LoadedOnboardingSection[],
  onboardingSectionId: OnboardingSectionId,
) => sections.some((section) => section.onboardingSectionId === onboardingSectionId && section.isOnboarded);
