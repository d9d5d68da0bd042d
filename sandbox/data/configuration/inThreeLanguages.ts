import type { LanguageText } from '../records';

export const inThreeLanguages = (nob: string, nno: string, eng: string): LanguageText[] => [
  { lang: 'nob', value: nob },
  { lang: 'nno', value: nno },
  { lang: 'eng', value: eng },
];
