/*
 * Holds the wording of the appearance settings. Each `translation` call takes Bokmål, English and
 * Nynorsk in that order, so swapped arguments would show the wrong language without a type error.
 */
import { translation } from '@/core/translations/commons';

export const AppearanceSettingsTexts = {
  header: {
    title: translation('Utseende', 'Appearance', 'Utsjånad'),
  },
  actions: {
    usePhoneTheme: translation(
      'Bruk fargetema fra telefonen',
      "Use my phone's colour theme",
      'Nytt fargetema frå mobilen min',
    ),
    darkMode: translation('Nattmodus', 'Dark mode', 'Nattmodus'),
    useSystemFont: translation(
      'Bruk telefonens skrifttype',
      "Use my phone's font",
      'Nytt telefonens skrifttype',
    ),
  },
};
