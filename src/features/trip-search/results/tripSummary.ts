import { Mode } from '@/core/journey-planner/enums';
import type { Language, TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { formatToClock } from '@/core/utils/dates';
import { secondsToDuration } from '@/core/utils/durations';
import { isDefined } from '@/core/utils/isDefined';
import { getTripPatternBookingStatus } from '@/domain/transit/booking/booking';
import { getFilteredLegsByWalkOrWaitTime } from '@/domain/transit/legTimes';
import { isLineFlexibleTransport } from '@/domain/transit/lineNames';
import type { Leg, TripPattern } from '@/domain/transit/tripTypes';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { getQuayName, getTranslatedModeName } from '@/ui/components/transportModes';
import { getTripPatternBookingText } from './getTripPatternBookingText';
import { isSignificantDifference } from './isSignificantDifference';

type Translate = (text: TranslatedText) => string;

const { header, footLeg, journeySummary, passedTrip } = TripSearchTexts.results.resultItem;

/** A whole trip in words, for the ear. */
export function tripSummary(
  tripPattern: TripPattern,
  t: Translate,
  language: Language,
  isPassed: boolean,
  resultNumber: number,
) {
  const { legs } = tripPattern;
  const rides = legs.filter(({ mode }) => mode !== Mode.Foot);
  const firstRide = rides[0];
  const metresOnFoot = legs
    .filter(({ mode }) => mode === Mode.Foot)
    .reduce((total, { distance }) => total + distance, 0);

  return [
    t(journeySummary.resultNumber(resultNumber)) + screenReaderPause,
    getTripPatternBookingText(getTripPatternBookingStatus(tripPattern), t),
    isPassed ? t(passedTrip) : undefined,
    describeStart(legs, t),
    firstRide && describeLine(firstRide, t),
    firstRide && describeDeparture(firstRide, t, language),
    t(describeTransfers(rides.length)),
    t(journeySummary.totalWalkDistance(Math.round(metresOnFoot))),
    describeTimes(tripPattern, t, language),
  ]
    .filter(isDefined)
    .join(screenReaderPause);
}

function describeStart([first, second]: Leg[], t: Translate) {
  if (!first) return '';
  if (first.mode === Mode.Foot && second) {
    const quayName = getQuayName(second.fromPlace.quay);
    return quayName ? t(footLeg.walkToStopLabel(describeDistance(first.distance, t), quayName)) : '';
  }
  const quayName = getQuayName(first.fromPlace.quay);
  return quayName ? t(header.title(t(getTranslatedModeName(first.mode)), quayName)) : '';
}

function describeDistance(distance: number, t: Translate) {
  const metres = Math.round(distance);
  const { m, km } = dictionary.distance;
  return metres < 1000 ? `${metres} ${t(m)}` : `${metres / 1000} ${t(km)}`;
}

function describeLine({ mode, line }: Leg, t: Translate) {
  const number = line?.publicCode ? t(journeySummary.prefixedLineNumber(line.publicCode)) : '';
  return t(getTranslatedModeName(mode)) + number;
}

function describeDeparture(leg: Leg, t: Translate, language: Language) {
  const placeName = leg.fromPlace.name ?? '';
  const expected = formatToClock(leg.expectedStartTime, language, 'floor');
  if (isSignificantDifference(leg)) {
    const aimed = formatToClock(leg.aimedStartTime, language, 'floor');
    return t(journeySummary.realtime(placeName, expected, aimed));
  }
  const prefix = isLineFlexibleTransport(leg.line) ? t(dictionary.missingRealTimePrefix) : '';
  return prefix + t(journeySummary.noRealTime(placeName, expected));
}

function describeTransfers(numberOfRides: number) {
  const { footLegsOnly, noSwitching, oneSwitch, someSwitches } = journeySummary.legsDescription;
  if (numberOfRides > 2) return someSwitches(numberOfRides - 1);
  return [footLegsOnly, noSwitching, oneSwitch][numberOfRides]!;
}

function describeTimes(tripPattern: TripPattern, t: Translate, language: Language) {
  const shownLegs = getFilteredLegsByWalkOrWaitTime(tripPattern);
  return t(
    journeySummary.travelTimes(
      formatToClock(tripPattern.expectedStartTime, language, 'floor'),
      formatToClock(tripPattern.expectedEndTime, language, 'ceil'),
      secondsToDuration(tripPattern.duration, language),
      isLineFlexibleTransport(shownLegs[0]?.line),
      isLineFlexibleTransport(shownLegs.at(-1)?.line),
    ),
  );
}
