/*
 * Shows the number of stops between boarding and alighting together with the riding time, and
 * makes that row the way into the full journey. A press builds a departure from the leg and hands
 * it to the callback as a list of one. The leg's estimated calls supply both the count and the
 * service date for that departure.
 */
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { secondsToDuration } from '@/core/utils/durations';
import type { ServiceJourneyDeparture } from '@/domain/transit/callTypes';
import { TripRow } from '@/domain/transit/leg-line/TripRow';
import type { Leg } from '@/domain/transit/tripTypes';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { ThemeText } from '@/ui/components/ThemeText';

interface IntermediateInfoProps {
  leg: Leg;
  /**
   * Takes a list and the position of the active item; this component passes a single departure, so
   * the index is 0.
   */
  onPressDeparture: (items: ServiceJourneyDeparture[], activeItemIndex: number) => void;
}

/** How many stops there are on the way. It opens the whole journey of the vehicle. */
export function IntermediateInfo({ leg, onPressDeparture }: IntermediateInfoProps) {
  const { t, language } = useTranslation();
  const { label, a11yLabel, a11yHint } = TripDetailsTexts.trip.leg.intermediateStops;
  const count = leg.intermediateEstimatedCalls.length;
  const duration = secondsToDuration(leg.duration ?? 0, language);
  // May be undefined, so the press handler tests it before calling out.
  const departure = getServiceJourneyDeparture(leg);
  return (
    <TripRow
      accessibilityLabel={t(a11yLabel(count, duration)) + screenReaderPause}
      accessibilityHint={t(a11yHint)}
      onPress={() => departure && onPressDeparture([departure], 0)}
      testID="intermediateStops"
    >
      <ThemeText typography="body__secondary" color="secondary">
        {t(label(count, duration))}
      </ThemeText>
    </TripRow>
  );
}

/**
 * Needs a service journey id and at least one intermediate call with a date; otherwise there is no
 * departure to open.
 */
function getServiceJourneyDeparture(leg: Leg): ServiceJourneyDeparture | undefined {
  const { serviceJourney, fromEstimatedCall, toEstimatedCall, intermediateEstimatedCalls } = leg;
  const serviceDate = intermediateEstimatedCalls[0]?.date;
  if (!serviceJourney?.id || !serviceDate) return undefined;
  // The date is when this leg is expected to start, while the service date is the one on the first
  // intermediate call. They can differ, as for a ride after midnight on a service counted to the
  // day before. An unknown boarding position becomes 0, whereas an unknown alighting position
  // stays undefined.
  return {
    serviceJourneyId: serviceJourney.id,
    date: leg.expectedStartTime,
    serviceDate,
    fromStopPosition: fromEstimatedCall?.stopPositionInPattern ?? 0,
    toStopPosition: toEstimatedCall?.stopPositionInPattern,
  };
}
