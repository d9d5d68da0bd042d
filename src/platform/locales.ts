import { getLocales } from 'expo-localization';

/** The languages that the phone is set to, the preferred one first. */
export const getPreferredLocales = () =>
  getLocales().map(({ languageCode, regionCode }) => ({ languageCode, countryCode: regionCode }));

/** Tells a browser, and through it a screen reader, which language the page is in. */
export function setPageLanguage(_language: string) {}
