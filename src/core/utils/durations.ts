import humanizeDuration, { type HumanizerOptions, type Options } from 'humanize-duration';
import type { Language } from '@/core/translations/commons';
import { ONE_SECOND_MS } from './timeConstants';

const humanize = (seconds: number, language: Language, options?: HumanizerOptions) =>
  humanizeDuration(seconds * ONE_SECOND_MS, {
    language: language === 'en' ? 'en' : 'no',
    units: ['d', 'h', 'm'],
    round: true,
    ...options,
  });

/** "1 time, 5 minutter" */
export const secondsToDuration = (seconds: number, language: Language, options?: Options) =>
  humanize(Math.max(seconds, 0), language, options);

// The same for every count.
const shortWords = {
  no: { d: () => 'd', h: () => 't', m: () => 'min' },
  en: { d: () => 'd', h: () => 'h', m: () => 'min' },
};

/** "1 t 5 min" */
export const secondsToDurationShort = (seconds: number, language: Language) =>
  humanize(seconds, language, { languages: shortWords, conjunction: ' ' });
