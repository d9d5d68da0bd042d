import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { PreferencesContext, type UserPreferences } from '@/core/preferences/PreferencesContext';
import * as locales from '@/platform/locales';
import { AppLanguageContextProvider } from './AppLanguageContext';
import { translation, useTranslation } from './commons';
import { LocaleContextProvider, useLocaleContext } from './LocaleContext';
import { tGlobal } from './tGlobal';

const greeting = translation('Hei', 'Hello', 'Hallo');

function Greeting() {
  const { t } = useTranslation();
  return <Text>{`${t(greeting)} ${useLocaleContext().localeString}`}</Text>;
}

type PhoneLocales = [languageCode: string, countryCode: string | null][];

test.each<[PhoneLocales, UserPreferences, string]>([
  [
    [
      ['sv', 'SE'],
      ['nb', 'NO'],
    ],
    {},
    'Hei nb_NO',
  ],
  [[['no', null]], {}, 'Hei nb_NO'],
  [[['de', 'DE']], {}, 'Hello en_NO'],
  [[['en', 'GB']], { language: 'nn' }, 'Hello en_GB'],
  [[['en', 'GB']], { useSystemLanguage: false, language: 'nn' }, 'Hallo nn_GB'],
  [[['nb', 'NO']], { useSystemLanguage: false }, 'Hello en_NO'],
])('a phone in %j with %j says "%s"', (phoneLocales, preferences, text) => {
  vi.spyOn(locales, 'getPreferredLocales').mockReturnValue(
    phoneLocales.map(([languageCode, countryCode]) => ({ languageCode, countryCode })),
  );
  const change = async () => undefined;
  render(
    <PreferencesContext value={{ preferences, setPreference: change, resetPreference: change }}>
      <LocaleContextProvider>
        <AppLanguageContextProvider>
          <Greeting />
        </AppLanguageContextProvider>
      </LocaleContextProvider>
    </PreferencesContext>,
  );
  expect(screen.getByText(text)).toBeTruthy();
  expect(text.startsWith(tGlobal(greeting))).toBe(true);
});
