import type { Language, TranslatedText } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { dictionary } from '@/core/translations/dictionary';
import {
  formatToClock,
  formatToClockOrRelativeMinutes,
  formatToWeekday,
  isInThePast,
  isRelativeButNotNow,
  isSameDay,
} from '@/core/utils/dates';
import type { GroupedDeparture } from '@/domain/transit/callTypes';
import { CancelledDepartureTexts } from '@/domain/transit/CancelledDepartureTexts';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';

type Translate = (text: TranslatedText) => string;

const texts = DeparturesTexts.results;

/** "Now", "5 min" or "14:05", and on another day "to. 14:05". */
export const formatTimeText = (time: string, t: Translate, language: Language) =>
  addDatePrefixIfNecessary(formatTime(time, t, language), time);

const formatTime = (time: string, t: Translate, language: Language) =>
  formatToClockOrRelativeMinutes(time, language, t(dictionary.date.units.now));

/** Names of days are Norwegian in all languages. */
const addDatePrefixIfNecessary = (timeText: string, time: string, weekdayPattern?: string) =>
  isSameDay(time, new Date()) ? timeText : `${formatToWeekday(time, 'nb', weekdayPattern)}. ${timeText}`;

function labelForTime(time: string, t: Translate, language: Language, weekdayPattern?: string) {
  const timeText = formatTime(time, t, language);
  return isRelativeButNotNow(time)
    ? t(texts.relativeTime(timeText))
    : addDatePrefixIfNecessary(timeText, time, weekdayPattern);
}

/** A line with its next departures, for the ear. */
export function getAccessibilityTextFirstDeparture(
  title: string,
  [first, ...others]: GroupedDeparture[],
  t: Translate,
  language: Language,
) {
  if (!first) return title;
  const addCancelled = (text: string, { cancellation }: GroupedDeparture) =>
    cancellation ? text + t(CancelledDepartureTexts.cancelled) : text;

  const {
    hasPassedAccessibilityLabel,
    upcomingRealtimeAccessibilityLabel,
    upcomingAccessibilityLabel,
    nextAccessibilityLabel,
    nextAccessibilityRealtime,
  } = texts.departure;
  const getUpcomingLabel = first.realtime ? upcomingRealtimeAccessibilityLabel : upcomingAccessibilityLabel;
  const firstLabel = isInThePast(first.time)
    ? hasPassedAccessibilityLabel(formatToClock(first.time, language, 'floor'))
    : getUpcomingLabel(labelForTime(first.time, t, language));
  const otherLabels = others.map((departure) => {
    const label = labelForTime(departure.time, t, language, 'EEEE');
    return addCancelled(departure.realtime ? t(nextAccessibilityRealtime(label)) : label, departure);
  });
  const nextLabel = others.length > 0 ? t(nextAccessibilityLabel(otherLabels.join(', '))) : '';
  return `${title}. ${addCancelled(t(firstLabel), first)} ${nextLabel} ${screenReaderPause}`;
}
