import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { VehicleStatusEnumeration } from '@/core/journey-planner/enums';
import { DepartureDetailsTexts } from '@/core/translations/DepartureDetailsTexts';
import { useTranslation } from '@/core/translations/commons';
import { useClockReading } from '@/core/utils/useClockReading';
import { getShouldShowLiveVehicle } from '@/features/trip-details/liveVehicles/getShouldShowLiveVehicle';
import { useGetServiceJourneyVehiclesQuery } from '@/features/trip-details/liveVehicles/useGetServiceJourneyVehiclesQuery';
import { useReviewAfterMap } from '@/features/trip-details/liveVehicles/useReviewAfterMap';
import type { TravelDetailsMapParams } from '@/features/trip-details/types';
import { useMapData } from '@/features/trip-details/useMapData';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Button } from '@/ui/components/Button';
import { getTranslatedModeName } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';
import { Map } from '@/ui/theme/icons/map';
import type { ServiceJourneyDeparture } from '../types';
import type { DepartureDetailsData } from './departureDetails';

interface MapButtonProps {
  departure: ServiceJourneyDeparture;
  data: DepartureDetailsData;
  isLoading: boolean;
  fromQuayId: string;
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
  const isVehicleWanted = useClockReading(() => getShouldShowLiveVehicle(calls, isRealtimeMapEnabled));
  const { data: vehicles } = useGetServiceJourneyVehiclesQuery([serviceJourneyId], isVehicleWanted);
  const markMapOpened = useReviewAfterMap(isVehicleWanted);

  const vehicle = vehicles?.find(({ serviceJourney }) => serviceJourney.id === serviceJourneyId);
  const isCompleted =
    vehicle?.vehicleStatus === VehicleStatusEnumeration.Completed ||
    calls.every(({ actualArrivalTime }) => actualArrivalTime);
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
        if (vehicle) {
          const details = { fromPlace, toPlace, mode, subMode };
          analytics.logEvent('Departure details', 'See live bus clicked', details);
        }
        markMapOpened();
        onPressDetailsMap({ legs, fromPlace, toPlace, vehicleWithPosition: vehicle, mode, subMode });
      }}
      style={styles.restOfRow}
    />
  );
}

const styles = StyleSheet.create({ restOfRow: { flexGrow: 1 } });
