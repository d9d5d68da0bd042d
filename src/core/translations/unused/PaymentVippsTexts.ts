import { translation } from '@/core/translations/commons';

export const PaymentVippsTexts = {
  header: {
    title: translation('Videresendes til Vipps', 'Redirecting to Vipps', 'Videresendast til Vipps'),
  },
  buttons: {
    goToVipps: translation(
      'Gå til Vipps for betaling',
      'Go to Vipps-app for payment',
      'Gå til Vipps for betaling',
    ),
    tryAgain: translation('Prøv igjen', 'Try again', 'Prøv igjen'),
    goBack: translation('Gå tilbake', 'Go back', 'Gå tilbake'),
  },
  errorMessages: {
    openVipps: translation(
      'Oops - Vi klarte ikke å åpne Vipps. Har du installert Vipps-appen?',
      'Whoops - We were unable to open Vipps. Please try again. 🤞',
      'Oops - Vi klarte ikkje å opne Vipps. Har du installert Vipps-appen?',
    ),
    reserveOffer: translation(
      'Oops - Vi klarte ikke å reservere billett. Supert om du prøver igjen 🤞',
      'Whoops - We were unable to reserve your ticket. Please try again. 🤞',
      'Oops - Vi klarte ikkje å reservere billett. Supert om du prøvar igjen 🤞',
    ),
  },
  stateMessages: {
    reserving: translation('Reserverer billett…', 'Reserving ticket…', 'Reserverer billett…'),
    reserved: translation('Åpner Vipps…', 'Opening Vipps…', 'Opnar Vipps…'),
  },
};
