import { translation } from '@/core/translations/commons';

export const ScooterHelpTexts = {
  title: translation('Hjelp', 'Help', 'Hjelp'),
  contactAndReport: translation('Kontakt og rapporter', 'Contact and report', 'Kontakt og rapporter'),
  contactOperator: (name: string) => translation(`Kontakt ${name}`, `Contact ${name}`, `Kontakt ${name}`),
  reportParking: translation(
    'Rapporter feilparkering',
    'Report parking violation',
    'Rapporter feilparkering',
  ),
  faq: translation('Ofte stilte spørsmål', 'Frequently asked questions', 'Ofte stilte spørsmål'),
};
