import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

export const UserProfileSettingsTexts = orgSpecificTranslations(
  {
    header: {
      title: translation('Standard reisende', 'Default traveller', 'Standard reisande'),
    },
    description: translation(
      'Ønsket standardkategori for fremtidige billettkjøp.',
      'Desired default category for future ticket purchases.',
      'Ønsket standardkategori for framtidige billettkjøp.',
    ),
  },
  {},
);
