import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { StreetMode } from '@/core/journey-planner/enums';
import type { JourneyModes } from './createQuery';

/** On foot, or on demand where that is switched on. */
export function useJourneyModes(): JourneyModes {
  const toggles = useFeatureTogglesContext();
  const choose = (isFlexible: boolean) =>
    toggles.isFlexibleTransportEnabled && isFlexible ? StreetMode.Flexible : StreetMode.Foot;
  const directMode = choose(toggles.isFlexibleTransportOnDirectModeEnabled);
  // Trips on foot alone have a search of their own.
  const isLeftOut = directMode === StreetMode.Foot && toggles.isNonTransitTripSearchEnabled;
  return {
    accessMode: choose(toggles.isFlexibleTransportOnAccessModeEnabled),
    directMode: isLeftOut ? undefined : directMode,
    egressMode: choose(toggles.isFlexibleTransportOnEgressModeEnabled),
  };
}
