import type { Language } from '@/core/translations/commons';

/** The tabs that the app can open on. */
export const preference_screenAlternatives = ['assistant', 'departures', 'ticketing'] as const;

/** What the traveller has chosen. A field without a value stands for the default. */
export type UserPreferences = {
  /** Holds only while `overrideSystemAppearance` is on. */
  colorScheme?: 'light' | 'dark';
  overrideSystemAppearance?: boolean;
  useAndroidSystemFont?: boolean;
  /** On unless turned off. */
  useSystemLanguage?: boolean;
  language?: Language;
  startScreen?: (typeof preference_screenAlternatives)[number];
  /** The `userTypeString` of a traveller category. */
  defaultUserTypeString?: string;
  hideProductDescriptions?: boolean;
  journeyAidEnabled?: boolean;
  showTestIds?: boolean;
  debugShowSeconds?: boolean;
  debugPredictionInaccurate?: boolean;
};
