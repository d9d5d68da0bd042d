/*
 * Shows a button that opens the journey's route on a map, or nothing when a map would be of no
 * use. Map data comes from the journey and the traveller's quays, while a live vehicle is looked
 * up separately and may be absent. If a vehicle is found, the button's text changes and the
 * vehicle goes along to the map. The same reading of whether a live vehicle is wanted controls
 * both the vehicle query and the review hook.
 */
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { VehicleStatusEnumeration } from '@/core/journey-planner/enums';
import { useTranslation } from '@/core/translations/commons';
import { DepartureDetailsTexts } from '@/core/translations/DepartureDetailsTexts';
import { useClockReading } from '@/core/utils/useClockReading';
import type { ServiceJourneyDeparture } from '@/domain/transit/callTypes';
import { getShouldShowLiveVehicle } from '@/domain/transit/live-vehicles/getShouldShowLiveVehicle';
import { useGetServiceJourneyVehiclesQuery } from '@/domain/transit/live-vehicles/useGetServiceJourneyVehiclesQuery';
import type { TravelDetailsMapParams } from '@/domain/transit/serviceJourneyTypes';
import { useMapData } from '@/domain/transit/useMapData';
import { useReviewAfterMap } from '@/features/messages/review/useReviewAfterMap';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Button } from '@/ui/components/Button';
import { getTranslatedModeName } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';
import { Map } from '@/ui/theme/icons/map';
import type { DepartureDetailsData } from './departureDetails';

interface MapButtonProps {
  departure: ServiceJourneyDeparture;
  data: DepartureDetailsData;
  isLoading: boolean;
  fromQuayId: string;
  /**
   * Without it the map data is asked for with no quay to end at.
   */
  toQuayId?: string;
  onPressDetailsMap: (params: TravelDetailsMapParams) => void;
}

/** Opens the route on a map, with the vehicle on it if somebody knows where it is. */
export function MapButton({
  departure: { serviceJourneyId },
  data: { estimatedCallsWithMetadata: calls, mode, subMode },
  isLoading,
  fromQuayId,
  toQuayId,
  onPressDetailsMap,
}: MapButtonProps) {
  const { t } = useTranslation();
  const analytics = useAnalyticsContext();
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const { isRealtimeMapEnabled } = useFeatureTogglesContext();
  const mapData = useMapData(serviceJourneyId, fromQuayId, toQuayId);
  // Worked out from the calls and the feature toggle, and read against the clock because the
  // answer can change while the page stays open.
  const isVehicleWanted = useClockReading(() => getShouldShowLiveVehicle(calls, isRealtimeMapEnabled));
  const { data: vehicles } = useGetServiceJourneyVehiclesQuery([serviceJourneyId], isVehicleWanted);
  const markMapOpened = useReviewAfterMap(isVehicleWanted);

  // Matched by journey id and not taken by position, so a vehicle on another journey is never
  // shown as this one. Undefined while there is no answer.
  const vehicle = vehicles?.find(({ serviceJourney }) => serviceJourney.id === serviceJourneyId);
  // Either the vehicle reports completion or each stop has an actual arrival: with arrivals at 3
  // of 4 stops the journey still runs. An empty list of calls also counts as completed, since
  // every is true for it, and so hides the button.
  const isCompleted =
    vehicle?.vehicleStatus === VehicleStatusEnumeration.Completed ||
    calls.every(({ actualArrivalTime }) => actualArrivalTime);
  // Stands after the hooks, which must run on each render. Past this point mapData is known to
  // exist and can be taken apart.
  if (!mapData || isScreenReaderEnabled || isLoading || isCompleted) return null;

  const { mapLegs: legs, start: fromPlace, stop: toPlace } = mapData;
  return (
    <Button
      type="small"
      expanded
      text={t(
        vehicle ? DepartureDetailsTexts.live(t(getTranslatedModeName(mode))) : DepartureDetailsTexts.map,
      )}
      leftIcon={{ svg: Map }}
      onPress={() => {
        // The event concerns the live vehicle, so opening a plain map does not log it.
        if (vehicle) {
          const details = { fromPlace, toPlace, mode, subMode };
          analytics.logEvent('Departure details', 'See live bus clicked', details);
        }
        // Runs for both kinds of map, before the caller is told to open it.
        markMapOpened();
        onPressDetailsMap({ legs, fromPlace, toPlace, vehicleWithPosition: vehicle, mode, subMode });
      }}
      style={styles.restOfRow}
    />
  );
}

const styles = StyleSheet.create({ restOfRow: { flexGrow: 1 } });
