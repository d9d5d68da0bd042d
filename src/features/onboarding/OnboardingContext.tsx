import {
  type Dispatch,
  type PropsWithChildren,
  createContext,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useReducer,
} from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useOnAuthStateChanged } from '@/core/auth/useOnAuthStateChanged';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { storage } from '@/core/storage/storage';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { useNotificationsContext } from '@/features/notifications/NotificationContext';
import { useHasFareContractWithActivatedNotification } from '@/features/notifications/useHasFareContractWithActivatedNotification';
import type { AuthUser } from '@/platform/firebase/auth';
import { hideSplash } from '@/platform/splash';
import { type OnboardingAction, initialOnboardingState, onboardingReducer } from './onboardingReducer';
import {
  type LoadedOnboardingSection,
  type OnboardingSectionId,
  type ShouldShowArgs,
  getOnboardingSectionIsOnboarded,
  onboardingSectionsInPrioritizedOrder,
} from './onboardingSections';
import { useShouldShowShareTravelHabitsScreen } from './useShouldShowShareTravelHabitsScreen';

/** `isOnboarded` says whether the traveller has been through it, `shouldShow` whether it is due. */
export interface OnboardingSectionState extends LoadedOnboardingSection {
  shouldShow: boolean;
}

export interface OnboardingContextValue {
  isLoading: boolean;
  /** In the order in which they come; none while loading. */
  onboardingSections: OnboardingSectionState[];
  /** Holds at once. Resolves when it is stored. */
  completeOnboardingSection: (onboardingSectionId: OnboardingSectionId) => Promise<void>;
  restartOnboardingSection: (onboardingSectionId: OnboardingSectionId) => Promise<void>;
  restartAllOnboardingSections: () => Promise<void>;
}

const OnboardingContext = createContext<OnboardingContextValue | undefined>(undefined);
const OnboardingDispatchContext = createContext<Dispatch<OnboardingAction> | undefined>(undefined);

/** Knows which steps the traveller has been through. The app's first picture stays until that is read. */
export function OnboardingContextProvider({ children }: PropsWithChildren) {
  const [{ isLoading, loadedOnboardingSections }, dispatch] = useReducer(
    onboardingReducer,
    initialOnboardingState,
  );

  useEffect(() => {
    void readSections().then((sections) => {
      dispatch({ type: 'LOAD_ONBOARDING_SETTINGS', loadedOnboardingSections: sections });
      hideSplash();
    });
  }, []);

  return (
    <OnboardingDispatchContext value={dispatch}>
      <LiveSections isLoading={isLoading} loadedSections={loadedOnboardingSections}>
        {children}
      </LiveSections>
    </OnboardingDispatchContext>
  );
}

type LiveSectionsProps = PropsWithChildren<{ isLoading: boolean; loadedSections: LoadedOnboardingSection[] }>;

/** Judges the steps by what the app knows at the moment. */
function LiveSections({ isLoading, loadedSections, children }: LiveSectionsProps) {
  const shouldShowArgs = useShouldShowArgs(loadedSections);
  const operations = useSectionOperations(loadedSections);
  const { completeOnboardingSection } = operations;

  // Remembered, since each new function would be called at once with the present user.
  const completeUserCreation = useCallback(
    (user: AuthUser | null) => {
      if (user && !user.isAnonymous) void completeOnboardingSection('userCreation');
    },
    [completeOnboardingSection],
  );
  useOnAuthStateChanged(completeUserCreation);

  const onboardingSections = loadedSections.map((section) => ({
    ...section,
    shouldShow: section.shouldShowPredicate(shouldShowArgs),
  }));
  return (
    <OnboardingContext value={{ isLoading, onboardingSections, ...operations }}>{children}</OnboardingContext>
  );
}

export function useOnboardingContext() {
  const context = useContext(OnboardingContext);
  if (!context) throw new Error('useOnboardingState must be used within a OnboardingContextProvider');
  return context;
}

export function useOnboardingDispatch() {
  const dispatch = useContext(OnboardingDispatchContext);
  if (!dispatch) throw new Error('useOnboardingDispatch must be used within a OnboardingContextProvider');
  return dispatch;
}

export const useOnboardingSectionIsOnboarded = (onboardingSectionId: OnboardingSectionId) =>
  getOnboardingSectionIsOnboarded(useOnboardingContext().onboardingSections, onboardingSectionId);

const readSections = () =>
  Promise.all(
    onboardingSectionsInPrioritizedOrder.map(async (section) => ({
      ...section,
      isOnboarded: (await storage.get(section.isOnboardedStoreKey)) === 'true',
    })),
  );

function useShouldShowArgs(sections: LoadedOnboardingSection[]): ShouldShowArgs {
  const { isOnboardingLoginEnabled, isPushNotificationsEnabled } = useFeatureTogglesContext();
  const { enable_extended_onboarding, disable_travelcard } = useRemoteConfigContext();
  return {
    hasFareContractWithActivatedNotification: useHasFareContractWithActivatedNotification(),
    pushNotificationPermissionStatus: useNotificationsContext().permissionStatus,
    isOnboardingLoginEnabled,
    isPushNotificationsEnabled,
    locationPermissionStatus: useGeolocationContext().status,
    authenticationType: useAuthContext().authenticationType,
    extendedOnboardingEnabled: enable_extended_onboarding,
    shouldShowShareTravelHabitsScreen: useShouldShowShareTravelHabitsScreen(sections),
    travelCardDisabled: disable_travelcard,
    userCreationIsOnboarded: getOnboardingSectionIsOnboarded(sections, 'userCreation'),
    mobileTokenStatus: useMobileTokenContext().mobileTokenStatus,
  };
}

function useSectionOperations(sections: LoadedOnboardingSection[]) {
  const dispatch = useOnboardingDispatch();
  // The listener to the sign-in depends on them.
  return useMemo(() => {
    const store = async (onboardingSectionId: OnboardingSectionId, isOnboarded: boolean) => {
      const section = sections.find((one) => one.onboardingSectionId === onboardingSectionId);
      if (section) await storage.set(section.isOnboardedStoreKey, JSON.stringify(isOnboarded));
    };
    const restartOnboardingSection = (onboardingSectionId: OnboardingSectionId) => {
      dispatch({ type: 'RESTART_ONBOARDING_SECTION', onboardingSectionId });
      return store(onboardingSectionId, false);
    };
    return {
      completeOnboardingSection(onboardingSectionId: OnboardingSectionId) {
        dispatch({ type: 'COMPLETE_ONBOARDING_SECTION', onboardingSectionId });
        return store(onboardingSectionId, true);
      },
      restartOnboardingSection,
      async restartAllOnboardingSections() {
        await Promise.all(sections.map((section) => restartOnboardingSection(section.onboardingSectionId)));
      },
    };
  }, [sections, dispatch]);
}
