/*
 * Draws the row for one end of a leg, with its time, its place name and a press that leads to the
 * quay. The kind picks the place, the time values, the rounding and the wording, so one component
 * serves both ends. For screen readers a separate sentence is chosen by how expected and planned
 * time relate. The mapping from leg to time values is exported for use elsewhere.
 */
import { type Language, type TranslatedText, useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { formatToClock } from '@/core/utils/dates';
import type { StopPlace } from '@/domain/transit/callTypes';
import { Time, type TimeValues } from '@/domain/transit/leg-line/Time';
import { TripRow } from '@/domain/transit/leg-line/TripRow';
import { getTimeRepresentationType } from '@/domain/transit/legTimes';
import { isLineFlexibleTransport } from '@/domain/transit/lineNames';
import type { Leg } from '@/domain/transit/tripTypes';
import { ThemeText } from '@/ui/components/ThemeText';
import { getPlaceName } from './getPlaceName';

type Kind = 'start' | 'end';

interface StopRowProps {
  kind: Kind;
  leg: Leg;
  /**
   * Receives the stop place and the id of the quay within it, so the receiver can single out that
   * quay.
   */
  onPressQuay: (place: StopPlace, quayId: string) => void;
}

/** Where and when a leg starts or ends. */
export function StopRow({ kind, leg, onPressQuay }: StopRowProps) {
  const { t, language } = useTranslation();
  const isStart = kind === 'start';
  const place = isStart ? leg.fromPlace : leg.toPlace;
  const { quay } = place;
  // Undefined for a place without a quay, such as an address. The row then gets no press handler.
  const stopPlace = quay?.stopPlace;
  const placeName = getPlaceName(place);
  // Both ends are mapped and the one asked for is picked, which works because the keys of the
  // record are the two kinds.
  const timeValues = mapLegToTimeValues(leg)[kind];
  // Flexible lines have their times marked as approximate, both in the time column and in the
  // spoken sentence for a start.
  const isFlexible = isLineFlexibleTransport(leg.line);
  const testID = isStart ? 'fromPlace' : 'toPlace';
  return (
    <TripRow
      alignChildren={isStart ? 'flex-start' : 'flex-end'}
      rowLabel={
        <Time
          timeValues={timeValues}
          roundingMethod={isStart ? 'floor' : 'ceil'}
          timeIsApproximation={isFlexible}
        />
      }
      accessibilityLabel={t(getStopRowA11yTranslated(kind, placeName, timeValues, isFlexible, language))}
      onPress={stopPlace && (() => onPressQuay(stopPlace, quay.id))}
      testID={testID}
    >
      <ThemeText testID={`${testID}Name`}>{placeName}</ThemeText>
    </TripRow>
  );
}

/**
 * The leg has one realtime flag, so both ends get the same value for missing real time.
 */
export function mapLegToTimeValues(leg: Leg): Record<Kind, TimeValues> {
  const missingRealTime = !leg.realtime;
  return {
    start: { aimedTime: leg.aimedStartTime, expectedTime: leg.expectedStartTime, missingRealTime },
    end: { aimedTime: leg.aimedEndTime, expectedTime: leg.expectedEndTime, missingRealTime },
  };
}

function getStopRowA11yTranslated(
  kind: Kind,
  placeName: string,
  timeValues: TimeValues,
  isApproximate: boolean,
  language: Language,
): TranslatedText {
  const aimedTime = formatToClock(timeValues.aimedTime, language, 'floor');
  // Falls back to the planned time when the expected one is missing or empty, so the sentence has
  // a time to name.
  const time = formatToClock(timeValues.expectedTime || timeValues.aimedTime, language, 'floor');
  const { start, end } = TripDetailsTexts.trip.leg;
  // Without real time only the planned time is spoken; with a small difference, one time is
  // enough; with a significant one, both are given. Planned 10:00 and expected 10:07, if that
  // counts as significant, names 10:07 and 10:00. There is no default, so under strict null checks
  // a new case fails to compile until it gets a sentence.
  switch (getTimeRepresentationType(timeValues)) {
    case 'no-realtime':
      return kind === 'start'
        ? start.a11yLabel.noRealTime(placeName, aimedTime, isApproximate)
        : end.a11yLabel.noRealTime(placeName, aimedTime);
    case 'no-significant-difference':
      return (kind === 'start' ? start : end).a11yLabel.singularTime(placeName, time);
    case 'significant-difference':
      return kind === 'start'
        ? start.a11yLabel.realAndAimed(placeName, time, aimedTime, isApproximate)
        : end.a11yLabel.realAndAimed(placeName, time, aimedTime);
  }
}
