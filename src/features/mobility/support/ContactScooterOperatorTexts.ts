/*
 * Holds the texts of the form for contacting a scooter operator and of the confirmation that
 * follows. Plain texts are translated once, when the module loads, while those that depend on an
 * operator, a limit or a kind of support are functions that build the translation when called.
 * Either way the result is a set of translations, and the component picks the language with t.
 */
import { type TranslatedText, translation } from '@/core/translations/commons';
import type { SupportType } from '@/domain/mobility/enums';

/**
 * The Record type demands a text for each kind of support, so adding one to SupportType stops the
 * type check until it is translated here.
 */
const supportTypes: Record<SupportType, TranslatedText> = {
  UNABLE_TO_OPEN: translation('Får ikke startet turen', 'Unable to start a trip', 'Får ikkje starta turen'),
  UNABLE_TO_CLOSE: translation(
    'Får ikke avsluttet turen',
    'Unable to end the trip',
    'Får ikkje avslutta turen',
  ),
  ACCIDENT_OR_BROKEN: translation('Ulykke eller skade', 'Accident or damage', 'Ulykke eller skade'),
  REFUND: translation('Refusjon', 'Refund', 'Refusjon'),
  OTHER: translation('Annet', 'Other', 'Anna'),
};

/**
 * Each translation lists Norwegian bokmål, English and nynorsk, in that order. Swapped arguments
 * would still compile, since they are all strings. Under contactInfo, the fields have an error for
 * what is invalid, and the one beside them is for when both are missing.
 */
export const ContactScooterOperatorTexts = {
  title: (name: string) => translation(`Kontakt ${name}`, `Contact ${name}`, `Kontakt ${name}`),
  supportType: {
    header: translation(
      'Hva trenger du hjelp med?',
      'What do you need help with?',
      'Kva treng du hjelp med?',
    ),
    // Needs no fallback, because the table has an entry for each type it accepts.
    supportTypeDescription: (type: SupportType) => supportTypes[type],
    // The hour is written out in each language and not passed in like the name, so another limit
    // has to be changed in three places.
    noEndInfo: (name: string) =>
      translation(
        `Alle turer avsluttes etter én time. Sett sparkesykkelen på et trygt sted og send inn dette skjemaet slik at ${name} kan rette opp feilen.`,
        `All trips end after one hour. Park the scooter in a safe spot and submit this form so that ${name} can correct the error.`,
        `Alle turar blir avslutta etter éin time. Sett sparkesykkelen på ein trygg stad og send inn dette skjemaet slik at ${name} kan retta opp feilen.`,
      ),
  },
  comment: {
    header: translation('Vennligst utdyp', 'Please elaborate', 'Ver vennleg og utdjup'),
    label: translation('Kommentar', 'Comment', 'Kommentar'),
    placeholder: translation('Legg til kommentar', 'Add a comment', 'Legg til kommentar'),
    // The limit is passed in, so that the message can't differ from the one being checked. With
    // 1000, the Norwegian text ends in "maks 1000 tegn".
    errorMessage: (max: number) =>
      translation(
        `Kommentaren er for lang. Det er maks ${max} tegn.`,
        `The comment is too long. There is a maximum of ${max} characters.`,
        `Kommentaren er for lang. Det er maks ${max} teikn.`,
      ),
  },
  contactInfo: {
    header: translation(
      'Din kontaktinformasjon (obligatorisk med minst én)',
      'Contact information (at least one required)',
      'Kontaktinfoen din (obligatorisk med minst éin)',
    ),
    email: {
      label: translation('E-postadresse', 'E-mail address', 'E-postadresse'),
      placeholder: translation('Legg til e-post', 'Add email address', 'Legg til e-post'),
      errorMessage: translation(
        'Vennligst legg inn en gyldig e-postadresse',
        'Please enter a valid e-mail adress.',
        'Ver vennleg og legg inn ei gyldig e-postadresse.',
      ),
    },
    phone: {
      label: translation('Telefon', 'Phone', 'Telefon'),
      placeholder: translation('Legg til telefon', 'Add phone number', 'Legg til telefon'),
      errorMessage: translation(
        'Vennligst legg til et gyldig telefonnummer.',
        'Please enter a valid phone number.',
        'Ver vennleg og legg til eit gyldig telefonnummer.',
      ),
    },
    errorMessage: translation(
      'Vennligst legg til enten telefonnummer eller e-postadresse.',
      'Please enter a phone number or email adress.',
      'Ver vennleg og legg til anten telefonnummer eller e-postadresse.',
    ),
  },
  location: {
    header: translation('Lokasjon og kontakt', 'Location and contact', 'Lokasjon og kontakt'),
    // Uses the name twice in each language: for who receives the location, and for who may get in
    // touch.
    description: (name: string) =>
      translation(
        `Lokasjonen din blir delt med ${name}. ${name} kan ta kontakt med deg på e-post eller telefon ved behov.`,
        `Your location will be shared with ${name}. ${name} may contact you by e-mail or phone if necessary.`,
        `Lokasjonen din blir delt med ${name}. ${name} kan ta kontakt med deg på e-post eller telefon ved behov.`,
      ),
  },
  submitButton: translation('Send inn', 'Submit', 'Send inn'),
  // Asks for another try, so the form must keep what was typed when sending fails.
  submitError: (name: string) =>
    translation(
      `Noe gikk galt, vi klarte ikke å sende meldingen til ${name}. Vennligst prøv på nytt.`,
      `Something went wrong, we could not send the message to ${name}. Please try again.`,
      `Noko gjekk gale, vi klarte ikkje å sende meldinga til ${name}. Vennligst prøv på nytt.`,
    ),
  confirmation: {
    // Takes the name as an argument, so that the confirmation can be shown without looking up the
    // operator again.
    title: (name: string) =>
      translation(`Melding sendt til ${name}`, `Message sent to ${name}`, `Melding sendt til ${name}`),
    description: (name: string) =>
      translation(
        `${name} kan ta kontakt med deg ved behov.`,
        `${name} can contact you if necessary.`,
        `${name} kan ta kontakt med deg ved behov.`,
      ),
  },
};
