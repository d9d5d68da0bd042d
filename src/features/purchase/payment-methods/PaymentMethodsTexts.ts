import { translation } from '@/core/translations/commons';

/** Nothing for a card whose number isn't known. */
const ending = (words: string, number?: string) => (number ? ` ${words} ${number}` : '');

export const PaymentMethodsTexts = {
  header: {
    title: translation('Betalingskort', 'Payment cards', 'Betalingskort'),
  },
  noStoredCards: translation(
    'Du har ingen lagrede betalingskort.',
    'You have no stored payment cards.',
    'Du har ingen lagra betalingskort.',
  ),
  genericError: translation(
    'Det oppstod en feil. Vennligst prøv igjen.',
    'An error occurred. Please try again.',
    'Det oppstod ein feil. Ver venleg og prøv igjen.',
  ),
  deleteModal: {
    title: translation('Fjerne betalingskort?', 'Delete payment card?', 'Fjerne betalingskort?'),
    message: translation(
      'Sikker på at du vil fjerne dette betalingskortet?',
      'Are you sure you want to remove this payment card?',
      'Sikker på at du vil fjerne dette betalingskortet?',
    ),
    confirmButton: translation('Fjern', 'Remove', 'Fjern'),
    cancelButton: translation('Avbryt', 'Cancel', 'Avbryt'),
  },
  a11y: {
    cardInfo: (brand: string, number?: string) =>
      translation(
        `${brand}${ending('som slutter på', number)}`,
        `${brand}${ending('ending in', number)}`,
        `${brand}${ending('som sluttar på', number)}`,
      ),
    deleteCardIcon: (brand: string, number?: string) =>
      translation(
        `Aktiver for å fjerne ${brand}${ending('som slutter på', number)}`,
        `Activate to remove ${brand}${ending('ending in', number)}`,
        `Aktiver for å fjerne ${brand}${ending('som sluttar på', number)}`,
      ),
  },
  addPaymentMethod: translation('Legg til betalingskort', 'Add payment card', 'Legg til betalingskort'),
  vippsInfo: translation(
    'Betaling med Vipps er tilgjengelig ved kjøp av billett',
    'Payment with Vipps is available when purchasing a ticket',
    'Betaling med Vipps er tilgjengeleg ved kjøp av billett',
  ),
};
