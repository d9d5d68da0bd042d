import type { Language } from '@/core/translations/commons';

const toMinutes = (seconds: number) => Math.round(seconds / 60);

/** "65 min" */
export const secondsToMinutesShort = (seconds: number) => `${toMinutes(seconds)} min`;

/** "65 minutter" */
export const secondsToMinutesLong = (seconds: number, language: Language) =>
  `${toMinutes(seconds)} ${language === 'en' ? 'minutes' : 'minutter'}`;

/** "65", and never less than "1". */
export const secondsToMinutes = (seconds: number) => String(Math.max(1, toMinutes(seconds)));
