import type { LanguageAndTextType } from '@/core/configuration/types';
import { type Language, useTranslation } from './commons';

type ServerTexts = readonly LanguageAndTextType[] | null | undefined;

/** How servers name each language. */
const tags: Record<Language, readonly string[]> = {
  nb: ['nob', 'nor', 'no'],
  en: ['eng', 'en'],
  nn: ['nno', 'nn'],
};

const getTag = (text: LanguageAndTextType) => ('lang' in text ? text.lang : text.language) ?? '';

/** Picks the text in a language, else the one in Bokmål, else the first. */
export function getTextForLanguage(texts: ServerTexts, language: Language): string | undefined {
  const find = (wanted: Language) => texts?.find((text) => tags[wanted].includes(getTag(text)))?.value;
  return find(language) || find('nb') || texts?.[0]?.value;
}

/** The same in the app's language. */
export const useTextForLanguage = (texts: ServerTexts) =>
  getTextForLanguage(texts, useTranslation().language);

/** What the backend calls a language. */
export const getLanguageAndTextEnum = (language: Language) =>
  ({ nb: 'nob', en: 'eng', nn: 'nno' } as const)[language];
