import { DEFAULT_LANGUAGE, type Language, type TranslatedText, translators } from './commons';

let globalLanguage: Language = DEFAULT_LANGUAGE;

/** Called by the holder of the app language. */
export function setGlobalLanguage(language: Language) {
  globalLanguage = language;
}

/** `t` for code outside components. */
export const tGlobal = (text: TranslatedText) => translators[globalLanguage](text);
