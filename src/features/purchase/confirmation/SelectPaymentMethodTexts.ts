import { translation } from '@/core/translations/commons';

export const SelectPaymentMethodTexts = {
  header: {
    text: translation('Velg betalingsmåte', 'Select payment option', 'Vel betalingsmetode'),
  },
  confirm_button: {
    text: translation('Bekreft valg', 'Confirm selection', 'Bekreft val'),
    a11yhint: translation(
      'Aktiver for å bekrefte valg av betalingsmåte',
      'Activate to confirm payment method',
      'Aktiver for å bekrefte val av betalingsmåte',
    ),
  },
  save_payment_method_description: {
    text: translation(
      'Lagre bankkortet for fremtidige betalinger',
      'Save the payment card for future usage',
      'Lagre betalingskortet for framtidige betalingar',
    ),
  },
  save_card: translation('Lagre kort', 'Save card', 'Lagre kort'),
  a11yHint: {
    notSave: translation(
      'Aktiver for ikke å lagre kort',
      'Activate to not save card',
      'Aktiver for ikkje å lagre kort',
    ),
    save: translation('Aktiver for å lagre kort', 'Activate to save card', 'Aktiver for å lagre kort'),
  },
  saved_cards: {
    text: translation('Lagrede kort', 'Stored cards', 'Lagra kort'),
  },
};
