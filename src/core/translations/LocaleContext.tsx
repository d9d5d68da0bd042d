import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { getPreferredLocales, setPageLanguage } from '@/platform/locales';
import { DEFAULT_LANGUAGE, Language, appLanguages } from './commons';
import { setGlobalLanguage } from './tGlobal';

const FALLBACK_LANGUAGE = Language.English;
const DEFAULT_REGION = 'NO';

export interface LocaleInfo {
  /** What the app speaks. */
  language: Language;
  /** The country that the phone is set to, such as "NO". */
  region: string;
  /** Both, such as "nb_NO". */
  localeString: string;
}

const createLocaleInfo = (language: Language, region: string): LocaleInfo => ({
  language,
  region,
  localeString: `${language}_${region}`,
});

export const LocaleContext = createContext<LocaleInfo | undefined>(
  createLocaleInfo(DEFAULT_LANGUAGE, DEFAULT_REGION),
);

/** The app's language and the phone's region. Languages that the app doesn't speak become English. */
export function LocaleContextProvider({ children }: PropsWithChildren) {
  const { useSystemLanguage = true, language: chosenLanguage } = usePreferencesContext().preferences;
  const [systemLocale, setSystemLocale] = useState(getPreferredSystemLocale);

  // The traveller may come back from the phone's settings.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () =>
      setSystemLocale(getPreferredSystemLocale()),
    );
    return () => subscription.remove();
  }, []);

  const language = useSystemLanguage ? systemLocale.language : mapLanguageStringToEnum(chosenLanguage);
  useEffect(() => {
    setGlobalLanguage(language);
    setPageLanguage(language);
  }, [language]);

  return <LocaleContext value={createLocaleInfo(language, systemLocale.region)}>{children}</LocaleContext>;
}

export function useLocaleContext() {
  const locale = useContext(LocaleContext);
  if (!locale) throw new Error('useLocaleContext must be used within a LocaleContextProvedier');
  return locale;
}

export const mapLanguageStringToEnum = (code: string | null | undefined): Language =>
  appLanguages.find((language) => language === code) ?? FALLBACK_LANGUAGE;

/** The first of the phone's languages that the app speaks. */
export function getPreferredSystemLocale(): Pick<LocaleInfo, 'language' | 'region'> {
  for (const { languageCode, countryCode } of getPreferredLocales()) {
    // Browsers don't tell which Norwegian they mean.
    const code = languageCode === 'no' ? Language.Norwegian : languageCode;
    const language = appLanguages.find((appLanguage) => appLanguage === code);
    if (language) return { language, region: countryCode ?? DEFAULT_REGION };
  }
  return { language: FALLBACK_LANGUAGE, region: DEFAULT_REGION };
}
