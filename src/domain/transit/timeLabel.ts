import type { Language, TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { formatLocaleTime, formatToClockOrLongRelativeMinutes, secondsBetween } from '@/core/utils/dates';
import { isDefined } from '@/core/utils/isDefined';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import type { EstimatedCall } from './callTypes';

type Times = Pick<EstimatedCall, 'aimedDepartureTime' | 'expectedDepartureTime'>;

/** By so much that the time on the timetable is told too. */
export const isLate = ({ aimedDepartureTime, expectedDepartureTime }: Times) =>
  secondsBetween(aimedDepartureTime, expectedDepartureTime) >= 60;

/** For the ear: when a departure leaves and, if it is late, when it should have left. */
export function getTimeA11yLabel(
  call: Times & Pick<EstimatedCall, 'realtime'>,
  t: (text: TranslatedText) => string,
  language: Language,
) {
  return [
    t(call.realtime ? dictionary.a11yRealTimePrefix : dictionary.a11yRouteTimePrefix),
    formatToClockOrLongRelativeMinutes(call.expectedDepartureTime, language, t(dictionary.date.units.now)),
    isLate(call)
      ? t(dictionary.a11yRouteTimePrefix) + formatLocaleTime(call.aimedDepartureTime, language)
      : undefined,
  ]
    .filter(isDefined)
    .join(screenReaderPause);
}
