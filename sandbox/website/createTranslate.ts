/** The app names its language when it opens a page. */
const LANGUAGES = ['nb', 'nn', 'en'];

export type Translate = (...texts: [nob: string, nno: string, eng: string]) => string;

export const createTranslate =
  (language = ''): Translate =>
  (...texts) =>
    texts[LANGUAGES.indexOf(language)] ?? texts[0];
