import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { format as writePattern } from 'date-fns/format';
import { isToday as isTodayOnDevice } from 'date-fns/isToday';
import { enGB } from 'date-fns/locale/en-GB';
import { nb } from 'date-fns/locale/nb';
import { parseISO } from 'date-fns/parseISO';
import { transpose } from 'date-fns/transpose';
import type { Language, TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { secondsToMinutesLong, secondsToMinutesShort } from './minutes';
import { fromOsloClock, getOsloOffset, toOsloClock } from './osloClock';
import { ONE_HOUR_MS, ONE_MINUTE_MS, ONE_SECOND_MS } from './timeConstants';

// Clocks and calendar days are those of Norway, wherever the phone is, unless a function says otherwise. Texts are
// dates in ISO 8601.

/** @unused */
export { daysInWeek } from 'date-fns/constants';

type DateOrText = Date | string;

const ISO_DATE = /^\d{4}-\d\d-\d\d(?<time>T\d\d:\d\d(:\d\d([.,]\d+)?)?(?<offset>Z|[+-]\d\d(:?\d\d)?)?)?$/;

/** An invalid date for what is none. A text that names no offset is read on Norwegian clocks. */
export function parseDate(text: string): Date {
  const parts = ISO_DATE.exec(text)?.groups;
  if (!parts) return new Date(NaN);
  if (parts.offset) return parseISO(text);
  return fromOsloClock(parseISO(`${text}${parts.time ? '' : 'T00:00'}Z`));
}

export const parseIfNeeded = (date: DateOrText) => (typeof date === 'string' ? parseDate(date) : date);

export const isValidDateString = (text: string) => !Number.isNaN(+parseDate(text));

/**
 * A date whose fields on the phone's own clock are those of Norway at that moment: for calendar questions only.
 * @unused
 */
export const parseISOFromCET = (text: string) => transpose(toOsloClock(parseDate(text)), Date);

/** Turns every date text in an answer of a server into a date. */
export function convertIsoStringFieldsToDate(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(convertIsoStringFieldsToDate);
  if (typeof value === 'string') return isValidDateString(value) ? parseDate(value) : value;
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [key, convertIsoStringFieldsToDate(field)]),
  );
}

/** @unused */
export const getTimeZoneOffsetInMinutes = () => getOsloOffset(new Date()) / ONE_MINUTE_MS;

// Comparing and counting

export const isAfter = (a: DateOrText, b: DateOrText) => +parseIfNeeded(a) > +parseIfNeeded(b);

export const isBefore = (a: DateOrText, b: DateOrText) => isAfter(b, a);

export const isBetween = (date: DateOrText, start: DateOrText, end: DateOrText) =>
  isAfter(date, start) && isBefore(date, end);

export const isInThePast = (date: DateOrText) => isBefore(date, new Date());

/** @unused */
export function isWithin24Hours(start: DateOrText, date: DateOrText) {
  const elapsed = +parseIfNeeded(date) - +parseIfNeeded(start);
  return elapsed >= 0 && elapsed <= 24 * ONE_HOUR_MS;
}

const toDayNumber = (date: DateOrText) => Math.floor(+toOsloClock(parseIfNeeded(date)) / (24 * ONE_HOUR_MS));

/** Calendar days: from a minute before midnight to a minute after it is one. */
export const daysBetween = (from: DateOrText, to: DateOrText) => toDayNumber(to) - toDayNumber(from);

export const isSameDay = (a: DateOrText, b: DateOrText) => toDayNumber(a) === toDayNumber(b);

/** @unused */
export const isWithinSameDate = isSameDay;

const isToday = (date: DateOrText) => isSameDay(date, new Date());

/** Whole minutes from a to b. */
export const minutesBetween = (a: DateOrText, b: DateOrText) =>
  differenceInMinutes(parseIfNeeded(b), parseIfNeeded(a));

/** @unused */
export const differenceInMinutesStrings = (a: DateOrText, b: DateOrText) => minutesBetween(b, a);

/** Whole seconds from a to b. */
export const secondsBetween = (a: DateOrText, b: DateOrText) =>
  differenceInSeconds(parseIfNeeded(b), parseIfNeeded(a));

export const isNumberOfMinutesInThePast = (date: DateOrText, minutes: number) =>
  minutesBetween(date, new Date()) > minutes;

// Moving

export const addMinutes = (date: DateOrText, minutes: number) =>
  new Date(+parseIfNeeded(date) + minutes * ONE_MINUTE_MS);

/** The same day at another time of day, such as "15:00". */
export function dateWithReplacedTime(date: DateOrText, time: string) {
  const [hours = NaN, minutes = NaN] = time.split(':').map(Number);
  return fromOsloClock(new Date(toOsloClock(parseIfNeeded(date)).setUTCHours(hours, minutes, 0)));
}

// Writing. An invalid date throws.

export const languageToLocale = (language: Language) => ({ nb, nn: nb, en: enGB })[language];

export interface DateFormatOptions {
  /** Write what the phone's own clock shows. */
  ignoreTimeZone?: boolean;
}

export function format(
  date: DateOrText,
  pattern: string,
  language: Language,
  { ignoreTimeZone = false }: DateFormatOptions = {},
) {
  const parsed = parseIfNeeded(date);
  return writePattern(ignoreTimeZone ? parsed : toOsloClock(parsed), pattern, {
    locale: languageToLocale(language),
  });
}

export const formatLocaleTime = (date: DateOrText, language: Language, options?: DateFormatOptions) =>
  format(date, 'HH:mm', language, options);

export function formatToClock(
  date: DateOrText,
  language: Language,
  roundingMethod: 'floor' | 'ceil' | 'round',
  showSeconds = false,
) {
  if (showSeconds) return format(date, 'HH:mm:ss', language);
  const minutes = Math[roundingMethod](+parseIfNeeded(date) / ONE_MINUTE_MS);
  return format(new Date(minutes * ONE_MINUTE_MS), 'HH:mm', language);
}

export function isRelativeButNotNow(date: DateOrText, threshold = 9) {
  const seconds = secondsBetween(new Date(), date);
  return seconds > 60 && seconds < threshold * 60;
}

function formatClockOrMinutes(
  date: DateOrText,
  language: Language,
  nowText: string,
  threshold: number,
  formatMinutes: (seconds: number, language: Language) => string,
) {
  const seconds = secondsBetween(new Date(), date);
  if (seconds >= threshold * 60) return formatLocaleTime(date, language);
  return seconds <= 60 ? nowText : formatMinutes(seconds, language);
}

/** "Now", "5 min" or, from `threshold` minutes on, "14:05". */
export const formatToClockOrRelativeMinutes = (
  date: DateOrText,
  language: Language,
  nowText: string,
  threshold = 9,
) => formatClockOrMinutes(date, language, nowText, threshold, secondsToMinutesShort);

/** "Now", "5 minutes" or, from `threshold` minutes on, "14:05". */
export const formatToClockOrLongRelativeMinutes = (
  date: DateOrText,
  language: Language,
  nowText: string,
  threshold = 9,
) => formatClockOrMinutes(date, language, nowText, threshold, secondsToMinutesLong);

/** "05. mars" */
export const formatToShortDate = (date: DateOrText, language: Language) => format(date, 'dd. MMM', language);

/** "05.03.24" */
export const formatToShortDateWithYear = (date: DateOrText, language: Language) =>
  format(date, 'dd.MM.yy', language);

/** "5. mars" */
export const formatToShortSimpleDate = (date: DateOrText, language: Language) =>
  format(date, 'do MMM', language);

/** "5. januar" */
export const formatToSimpleDate = (date: DateOrText, language: Language) => format(date, 'do MMMM', language);

/** "5. januar 2024" */
export const formatToVerboseFullDate = (date: DateOrText, language: Language) =>
  format(date, 'do MMMM yyyy', language);

/** "05. mars 2024, 14:05" */
export const fullDateTime = (date: DateOrText, language: Language) =>
  format(date, 'dd. MMM yyyy, HH:mm', language);

export const formatToWeekday = (date: DateOrText, language: Language, pattern?: string) =>
  format(date, pattern || 'EEEEEE', language);

/** "14:05" today, else "05. mars 14:05". */
export const formatToShortDateTimeWithoutYear = (date: DateOrText, language: Language) =>
  isToday(date) ? formatToClock(date, language, 'floor') : format(date, 'dd. MMM HH:mm', language);

/** "14:05" today, else "05. mars 14:05", with the year unless it is this one on the phone's own calendar. */
export function formatToLongDateTime(date: DateOrText, language: Language) {
  const isThisYear = parseIfNeeded(date).getFullYear() === new Date().getFullYear();
  return isToday(date) || isThisYear
    ? formatToShortDateTimeWithoutYear(date, language)
    : fullDateTime(date, language);
}

/**
 * For the ear: "14:05" if it is today on the phone's own calendar, else "5. mars klokken 14:05".
 * @unused
 */
export function formatToVerboseDateTime(date: DateOrText, language: Language) {
  const clock = formatLocaleTime(date, language);
  if (isTodayOnDevice(parseIfNeeded(date))) return clock;
  const at = { nb: 'klokken', en: 'at', nn: 'klokka' }[language];
  return `${formatToSimpleDate(date, language)} ${at} ${clock}`;
}

/** "i morgen 05. mars kl. 14:05", with the name of the day as seen from `base`, if it has one. */
export function formatToShortDateTimeWithRelativeDayNames(
  base: DateOrText,
  date: DateOrText,
  t: (text: TranslatedText) => string,
  language: Language,
) {
  const days = daysBetween(base, date);
  return [
    Math.abs(days) <= 2 && t(dictionary.date.relativeDayNames(days)),
    !isToday(date) && formatToShortDate(date, language),
    t(dictionary.date.atTime),
    formatToClock(date, language, 'floor'),
  ]
    .filter(Boolean)
    .join(' ');
}

/** "01:05", "01:05:03" or "-01:05:03". Whole days are left out. */
export function getTimeBetweenFormatted(start: Date, end: Date) {
  const elapsed = Math.floor(Math.abs(+end - +start) / ONE_SECOND_MS) % (24 * 60 * 60);
  if (!elapsed) return '00:00';
  const hours = Math.floor(elapsed / 3600);
  const parts = [...(hours ? [hours] : []), Math.floor(elapsed / 60) % 60, elapsed % 60];
  return (start > end ? '-' : '') + parts.map((part) => String(part).padStart(2, '0')).join(':');
}
