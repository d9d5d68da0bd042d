import type { LoadedOnboardingSection, OnboardingSectionId } from './onboardingSections';

export interface OnboardingState {
  isLoading: boolean;
  loadedOnboardingSections: LoadedOnboardingSection[];
}

export type OnboardingAction =
  | { type: 'LOAD_ONBOARDING_SETTINGS'; loadedOnboardingSections: LoadedOnboardingSection[] }
  | {
      type: 'COMPLETE_ONBOARDING_SECTION' | 'RESTART_ONBOARDING_SECTION';
      onboardingSectionId: OnboardingSectionId;
    };

export const initialOnboardingState: OnboardingState = { isLoading: true, loadedOnboardingSections: [] };

export function onboardingReducer(state: OnboardingState, action: OnboardingAction): OnboardingState {
  if (action.type === 'LOAD_ONBOARDING_SETTINGS') {
    return { isLoading: false, loadedOnboardingSections: action.loadedOnboardingSections };
  }
  const isOnboarded = action.type === 'COMPLETE_ONBOARDING_SECTION';
  const isChanged = (section: LoadedOnboardingSection) =>
    section.onboardingSectionId === action.onboardingSectionId && section.isOnboarded !== isOnboarded;
  // The same state when nothing changes: whatever follows the sections would be worked out anew.
  if (!state.loadedOnboardingSections.some(isChanged)) return state;
  return {
    ...state,
    loadedOnboardingSections: state.loadedOnboardingSections.map((section) =>
      isChanged(section) ? { ...section, isOnboarded } : section,
    ),
  };
}
