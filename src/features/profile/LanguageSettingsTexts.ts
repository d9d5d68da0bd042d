/*
 * Holds the wording of the language settings. Each language is named in itself in all three slots,
 * so travellers can find their own whichever language the app is showing.
 */
import { translation } from '@/core/translations/commons';

export const LanguageSettingsTexts = {
  header: {
    title: translation('Språk', 'Language', 'Språk'),
  },
  usePhoneSettings: translation(
    'Bruk telefoninnstillingene mine',
    'Use my phone settings',
    'Bruk telefoninnstillingane mine',
  ),
  options: {
    nb: translation('Norsk - bokmål', 'Norsk - bokmål', 'Norsk - bokmål'),
    en: translation('English', 'English', 'English'),
    nn: translation('Norsk - nynorsk', 'Norsk - nynorsk', 'Norsk - nynorsk'),
  },
};
