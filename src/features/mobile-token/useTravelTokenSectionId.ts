import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';

/** The onboarding step that asks where the tickets should be used. */
export const useTravelTokenSectionId = () =>
  useRemoteConfigContext().disable_travelcard ? 'mobileTokenWithoutTravelcard' : 'mobileToken';
