import { Platform } from 'react-native';
import { afterEach, expect, test } from 'vitest';
import { findNextOnboardingSection, getOnboardingRoutes } from './nextOnboardingSection';
import {
  type OnboardingSectionId,
  type ShouldShowArgs,
  onboardingSectionsInPrioritizedOrder,
} from './onboardingSections';

/** A phone on which nothing is left to ask. */
const nothingDue: ShouldShowArgs = {
  hasFareContractWithActivatedNotification: true,
  pushNotificationPermissionStatus: 'granted',
  isOnboardingLoginEnabled: true,
  isPushNotificationsEnabled: true,
  locationPermissionStatus: 'granted',
  authenticationType: 'phone',
  extendedOnboardingEnabled: false,
  shouldShowShareTravelHabitsScreen: false,
  travelCardDisabled: false,
  userCreationIsOnboarded: true,
  mobileTokenStatus: 'success-and-inspectable',
};

const judge = (args: Partial<ShouldShowArgs>, done: OnboardingSectionId[] = []) =>
  onboardingSectionsInPrioritizedOrder.map((section) => ({
    ...section,
    isOnboarded: done.includes(section.onboardingSectionId),
    shouldShow: section.shouldShowPredicate({ ...nothingDue, ...args }),
  }));

const newTraveller = {
  authenticationType: 'anonymous',
  userCreationIsOnboarded: false,
  locationPermissionStatus: 'denied',
} as const;
const tabs = 'Root_TabNavigatorStack';
const location = 'Root_LocationWhenInUsePermissionScreen';
const travelToken = 'Root_ConsiderTravelTokenChangeScreen';

test.each<[string, Partial<ShouldShowArgs>, OnboardingSectionId[], string[]]>([
  ['nothing is due', {}, [], [tabs]],
  ['somebody is new', newTraveller, [], ['Root_LoginOptionsScreen']],
  [
    'there is an introduction',
    { ...newTraveller, extendedOnboardingEnabled: true },
    [],
    ['Root_ExtendedOnboardingStack'],
  ],
  ['nobody needs a user', { ...newTraveller, isOnboardingLoginEnabled: false }, [], [tabs, location]],
  ['the login was passed over', newTraveller, ['userCreation'], [tabs, location]],
  ['the position was refused once', newTraveller, ['userCreation', 'locationWhenInUsePermission'], [tabs]],
  ['the position is blocked', { locationPermissionStatus: 'blocked' }, [], [tabs]],
  [
    'travel habits are wanted',
    { shouldShowShareTravelHabitsScreen: true, pushNotificationPermissionStatus: 'denied' },
    [],
    [tabs, 'Root_ShareTravelHabitsScreen'],
  ],
  [
    'the travel token is elsewhere',
    { mobileTokenStatus: 'success-not-inspectable' },
    [],
    [tabs, travelToken],
  ],
  [
    'the travel token is elsewhere, and there are no cards any more',
    { mobileTokenStatus: 'success-not-inspectable', travelCardDisabled: true },
    ['mobileToken'],
    [tabs, travelToken],
  ],
])('opens the right screens when %s', (_, args, done, routes) => {
  const next = findNextOnboardingSection(judge(args, done));
  expect(getOnboardingRoutes(next).map(({ name }) => name)).toEqual(routes);
});

const system = Platform.OS;
afterEach(() => void (Platform.OS = system));

test.each([
  ['ios', 'undetermined', true],
  ['ios', 'denied', false],
  ['android', 'denied', true],
  ['android', 'granted', false],
] as const)('on %s a push permission that is "%s" can be asked for: %s', (os, status, isDue) => {
  Platform.OS = os;
  const getNext = (args: Partial<ShouldShowArgs>) =>
    findNextOnboardingSection(judge({ pushNotificationPermissionStatus: status, ...args }));
  expect(getNext({})?.onboardingSectionId).toBe(isDue ? 'notificationPermission' : undefined);
  expect(getNext({ hasFareContractWithActivatedNotification: false })).toBeUndefined();
});

test('within the app no step comes that belongs before it', () => {
  const sections = judge({ ...newTraveller, extendedOnboardingEnabled: true });
  const next = findNextOnboardingSection(sections, { userCreationFinished: true });
  expect(next?.onboardingSectionId).toBe('locationWhenInUsePermission');
});
