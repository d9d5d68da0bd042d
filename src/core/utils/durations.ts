import humanizeDuration, { type HumanizerOptions, type Options, type Unit } from 'humanize-duration';
import { parse, toSeconds } from 'iso8601-duration';
import type { Language } from '@/core/translations/commons';
import { ONE_SECOND_MS } from './timeConstants';

const getHumanizerLanguage = (language: Language) => (language === 'en' ? 'en' : 'no');

/** "1 time, 5 minutter" */
export const secondsToDuration = (seconds: number, language: Language, options?: Options) =>
  humanizeDuration(Math.max(seconds, 0) * ONE_SECOND_MS, {
    language: getHumanizerLanguage(language),
    units: ['d', 'h', 'm'],
    round: true,
    ...options,
  });

// The same word for every count.
const shortWords = { no: { d: 'd', h: 't', m: 'min' }, en: { d: 'd', h: 'h', m: 'min' } };
const longWords = { no: { m: 'minutter' }, en: { m: 'minutes' } };

const humanizeWith = (
  languages: Record<string, Partial<Record<Unit, string>>>,
  units: Unit[],
  seconds: number,
  language: Language,
) =>
  humanizeDuration.humanizer({ languages: languages as HumanizerOptions['languages'] })(
    seconds * ONE_SECOND_MS,
    {
      language: getHumanizerLanguage(language),
      units,
      round: true,
      conjunction: ' ',
    },
  );

/** "1 t 5 min" */
export const secondsToDurationShort = (seconds: number, language: Language) =>
  humanizeWith(shortWords, ['d', 'h', 'm'], seconds, language);

/** "65 min" */
export const secondsToMinutesShort = (seconds: number, language: Language) =>
  humanizeWith(shortWords, ['m'], seconds, language);

/** "65 minutter" */
export const secondsToMinutesLong = (seconds: number, language: Language) =>
  humanizeWith(longWords, ['m'], seconds, language);

/** "65", and never less than "1". */
export const secondsToMinutes = (seconds: number) => String(Math.max(1, Math.round(seconds / 60)));

/** 0 for a text that is no duration. */
export function iso8601DurationToSeconds(text: string) {
  try {
    return toSeconds(parse(text));
  } catch {
    return 0;
  }
}
