import { useOnboardingContext } from '@/features/onboarding/OnboardingContext';

/** Until then nobody knows which screen comes first. */
export const useIsLoadingAppState = () => useOnboardingContext().isLoading;
