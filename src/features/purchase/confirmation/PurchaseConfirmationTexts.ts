import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

export const PurchaseConfirmationTexts = orgSpecificTranslations(
  {
    errorMessageBox: {
      title: translation('Det oppstod en feil', 'An error occurred', 'Det oppstod ein feil'),
      message: translation(
        'Oops - vi klarte ikke å søke opp prisen. Supert om du prøver igjen 🤞',
        'Whoops - we were unable to retrieve cost. Please try again 🤞',
        'Oops - vi klarte ikkje å søke opp prisen. Supert om du prøvar igjen 🤞',
      ),
    },
    title: translation('Billettsammendrag', 'Ticket summary', 'Billettsamandrag'),
    validityTexts: {
      zone: {
        single: (placeName: string) =>
          translation(
            `Gyldig i sone ${placeName}`,
            `Valid in zone ${placeName}`,
            `Gyldig i sone ${placeName}`,
          ),
        multiple: (fromName: string, toName: string) =>
          translation(
            `Gyldig fra sone ${fromName} til sone ${toName}`,
            `Valid from zone ${fromName} to zone ${toName}`,
            `Gyldig frå sone ${fromName} til sone ${toName}`,
          ),
      },
      direction: {
        'one-way': (fromName: string, toName: string) =>
          translation(
            `Gyldig fra ${fromName} til ${toName}`,
            `Valid from ${fromName} to ${toName}`,
            `Gyldig frå ${fromName} til ${toName}`,
          ),
        'two-way': (fromName: string, toName: string) =>
          translation(
            `Gyldig i begge retninger mellom ${fromName} og ${toName}`,
            `Valid in both directions from ${fromName} to ${toName}`,
            `Gyldig i begge retningar mellom ${fromName} og ${toName}`,
          ),
      },
      harbor: {
        messageInHarborZones: translation(
          'Gjelder for buss/trikk i sonene du reiser til og fra',
          'Applies for bus/tram in departure and destination zones',
          'Gjeld for buss/trikk i sonene du reiser til og frå',
        ),
      },
      time: (duration: string) =>
        translation(
          `Billettvarighet ${duration} fra oppstart`,
          `Ticket duration ${duration} from start time`,
          `Billettvarigheit ${duration} frå oppstart`,
        ),
    },
    sendingTo: (recipient: string) =>
      translation(`Sendes til ${recipient}`, `Sending to ${recipient}`, `Sendes til ${recipient}`),
    totalCost: {
      title: translation('Totalt', 'Total', 'Totalt'),
      label: (vatPercent: string, vatAmount: string) =>
        translation(
          `Inkl. ${vatPercent}% mva (${vatAmount} kr)`,
          `Incl. ${vatPercent}% VAT (${vatAmount} kr)`,
          `Inkl. ${vatPercent}% mva (${vatAmount} kr)`,
        ),
    },
    travelDate: {
      futureDate: (dateTime: string) =>
        translation(`Oppstart ${dateTime}`, `Start time ${dateTime}`, `Oppstart ${dateTime}`),
      now: translation('Oppstart nå', 'Starting now', 'Oppstart no'),
    },
    paymentButtonVipps: {
      text: translation('Vipps', 'Vipps', 'Vipps'),
      a11yLabel: translation('Betal med Vipps', 'Pay with Vipps', 'Betal med Vipps'),
      a11yHint: translation(
        'Aktivér for å betale med Vipps',
        'Activate to pay with Vipps',
        'Aktivér for å betale med Vipps',
      ),
    },
    paymentButtonCardVisa: {
      text: translation('Visa', 'Visa', 'Visa'),
      a11yLabel: translation('Betal med Visa', 'Pay with Visa', 'Betal med Visa'),
      a11yHint: translation(
        'Aktivér for å betale med Visa',
        'Activate to pay with Visa',
        'Aktivér for å betale med Visa',
      ),
    },
    paymentButtonCardMC: {
      text: translation('MasterCard', 'MasterCard', 'MasterCard'),
      a11yLabel: translation('Betal med MasterCard', 'Pay with MasterCard', 'Betal med MasterCard'),
      a11yHint: translation(
        'Aktivér for å betale med MasterCard',
        'Activate to pay with MasterCard',
        'Aktivér for å betale med MasterCard',
      ),
    },
    paymentWithDefaultServices: {
      a11yLabel: (paymentTypeName: string) =>
        translation(
          `Betal med ${paymentTypeName}`,
          `Pay with ${paymentTypeName}`,
          `Betal med ${paymentTypeName}`,
        ),
      a11Hint: translation(
        'Aktivér for velge denne betalingsmåten',
        'Activate to select this payment method',
        'Aktivér for å velje denne betalingsmetoden',
      ),
    },
    paymentWithStoredCard: {
      a11yLabel: (paymentTypeName: string, maskedPan: string) =>
        translation(
          `Betal med ${paymentTypeName} som slutter på ${maskedPan}`,
          `Pay with ${paymentTypeName} ending in ${maskedPan}`,
          `Betal med ${paymentTypeName} som endar på ${maskedPan}`,
        ),
      a11yHint: translation(
        'Aktivér for å velge dette kortet',
        'Activate to select this card',
        'Aktivér for å velje dette kortet',
      ),
    },
    choosePaymentMethod: {
      text: translation('Velg betalingsmåte', 'Choose payment option', 'Vel betalingsmåte'),
      a11yHint: translation(
        'Aktiver for å velge betalingsmåte',
        'Activate to choose payment option',
        'Aktivér for å velje betalingsmåte',
      ),
    },
    changePaymentMethod: {
      text: translation('Endre betalingsmåte', 'Change payment option', 'Endre betalingsmåte'),
      a11yHint: translation(
        'Aktiver for å endre betalingsmåte',
        'Activate to change payment option',
        'Aktiver for å endre betalingsmåte',
      ),
    },
    payWithVipps: {
      text: translation('Betal med Vipps', 'Pay with Vipps', 'Betale med Vipps'),
    },
    payWithVisa: {
      text: translation('Betal med Visa', 'Pay with Visa', 'Betale med Visa'),
    },
    payWithMasterCard: {
      text: translation('Betal med MasterCard', 'Pay with MasterCard', 'Betal med MasterCard'),
    },
    payWithAmex: {
      text: translation(
        'Betal med American Express',
        'Pay with American Express',
        'Betal med American Express',
      ),
    },
    ordinaryPricePrefix: translation('Ord. pris', 'Ord. price', 'Ord. pris'),
    ordinaryPricePrefixA11yLabel: translation('Ordinær pris', 'Ordinary price', 'Ordinær pris'),
    reserveError: translation(
      'Oops - vi feila når vi prøvde å sette i gang betalingen. Supert om du prøver igjen 🤞',
      'Whoops - we failed when trying to set up the payment. Please try again 🤞',
      'Oops - vi feila då vi prøvde å sette i gang betalinga. Supert om du prøver igjen 🤞',
    ),
    vippsInstalledError: translation(
      'Vi klarte ikke å sette i gang betalingen. Har du Vipps-appen installert?',
      'We were unable to set up the payment. Do you have the Vipps app installed?',
      'Vi klarte ikkje å sette i gang betalingen. Har du Vipps-appen installert?',
    ),
  },
  {},
);
