import { View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { formatToVerboseFullDate, isSameDay } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import type { ServiceJourneyDeparture, StopPlace } from '@/domain/transit/callTypes';
import { getFilteredLegsByWalkOrWaitTime } from '@/domain/transit/legTimes';
import { getShouldShowLiveVehicle } from '@/domain/transit/live-vehicles/getShouldShowLiveVehicle';
import { useGetServiceJourneyVehiclesQuery } from '@/domain/transit/live-vehicles/useGetServiceJourneyVehiclesQuery';
import type { ServiceJourneyMapInfo, TravelDetailsMapParams } from '@/domain/transit/serviceJourneyTypes';
import type { Leg, TripPattern } from '@/domain/transit/tripTypes';
import { useReviewAfterMap } from '@/features/messages/review/useReviewAfterMap';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { useDisableMapCheck } from '@/ui/accessibility/useDisableMapCheck';
import { SectionSeparator } from '@/ui/components/sections/SectionSeparator';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { getInterchangeDetails, legWaitDetails } from './legs/nextLeg';
import { TripSection } from './legs/TripSection';
import { CompactTravelDetailsMap } from './map/CompactTravelDetailsMap';
import { TripMessages } from './TripMessages';
import { TripSummary } from './TripSummary';

export interface TripProps {
  tripPattern: TripPattern;
  /** Why the trip could not be brought up to date. */
  error?: unknown;
  onPressDetailsMap: (params: TravelDetailsMapParams) => void;
  onPressDeparture: (items: ServiceJourneyDeparture[], activeItemIndex: number) => void;
  onPressQuay: (place: StopPlace, selectedQuayId: string) => void;
}

export function Trip({ tripPattern, error, onPressDetailsMap, onPressDeparture, onPressQuay }: TripProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const getOnPressShowLive = useLiveVehicles(tripPattern.legs, onPressDetailsMap);
  const { legs } = tripPattern;
  const shownLegs = getFilteredLegsByWalkOrWaitTime(tripPattern);
  const [firstLeg, lastLeg] = [legs[0], legs.at(-1)];

  return (
    <View style={styles.trip} testID="tripDetailsContentView">
      <TripDate startTime={tripPattern.expectedStartTime} />
      <TripMessages tripPattern={tripPattern} error={error} />
      <View style={styles.legs}>
        {shownLegs.map((leg, index) => (
          <TripSection
            key={`${index} ${leg.serviceJourney?.id}`}
            leg={leg}
            isFirst={index === 0}
            isLast={index === shownLegs.length - 1}
            step={index + 1}
            wait={legWaitDetails(index, shownLegs)}
            interchangeDetails={getInterchangeDetails(shownLegs, leg.interchangeTo?.toServiceJourney?.id)}
            onPressShowLive={getOnPressShowLive(leg)}
            onPressDeparture={onPressDeparture}
            onPressQuay={onPressQuay}
            testID={`legContainer${index}`}
          />
        ))}
      </View>
      <SectionSeparator />
      {firstLeg && lastLeg ? (
        <CompactTravelDetailsMap
          mapLegs={legs}
          fromPlace={firstLeg.fromPlace}
          toPlace={lastLeg.toPlace}
          buttonText={t(TripDetailsTexts.trip.summary.showTripInMap.label)}
          onExpand={() =>
            onPressDetailsMap({ legs, fromPlace: firstLeg.fromPlace, toPlace: lastLeg.toPlace })
          }
        />
      ) : null}
      <TripSummary legs={legs} duration={tripPattern.duration} />
    </View>
  );
}

/** The day, unless it is today and can be seen from the clock. */
function TripDate({ startTime }: { startTime: string }) {
  const { language } = useTranslation();
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const styles = useStyles();
  const isToday = useClockReading(() => isSameDay(startTime, new Date()));
  if (isToday && !isScreenReaderEnabled) return null;
  return (
    <>
      <ThemeText typography="body__secondary" color="secondary" style={styles.date}>
        {formatToVerboseFullDate(startTime, language)}
      </ThemeText>
      <SectionSeparator />
    </>
  );
}

/** Gives what opens the map with the vehicle of a leg, where one is being followed. */
function useLiveVehicles(legs: Leg[], onPressDetailsMap: TripProps['onPressDetailsMap']) {
  const { isRealtimeMapEnabled } = useFeatureTogglesContext();
  const isMapDisabled = useDisableMapCheck();
  const markMapOpened = useReviewAfterMap();
  const journeyIds = useClockReading(() =>
    legs
      .filter((leg) => getShouldShowLiveVehicle(leg.serviceJourneyEstimatedCalls, isRealtimeMapEnabled))
      .map(({ serviceJourney }) => serviceJourney?.id ?? '')
      .join(' '),
  );
  const { data: vehicles } = useGetServiceJourneyVehiclesQuery(journeyIds.split(' ').filter(Boolean));

  return ({ serviceJourney: ride, mode, transportSubmode: subMode }: Leg) => {
    const vehicleWithPosition = ride && vehicles?.find(({ serviceJourney }) => serviceJourney.id === ride.id);
    if (!vehicleWithPosition || isMapDisabled) return undefined;
    return ({ mapLegs, start, stop }: ServiceJourneyMapInfo) => {
      markMapOpened();
      onPressDetailsMap({
        legs: mapLegs,
        fromPlace: start,
        toPlace: stop,
        vehicleWithPosition,
        mode,
        subMode,
      });
    };
  };
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  trip: { gap: spacing.medium, padding: spacing.medium },
  date: { textAlign: 'center' },
  /** The times stand at the edge of the page: their column is wide enough for the largest letters. */
  legs: { marginTop: spacing.medium, marginHorizontal: -spacing.medium },
}));
