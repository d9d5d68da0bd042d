/*
 * Holds the wording for the ways to get in touch: customer service, suggestions for the app and
 * reports of wrongly parked scooters, each as a button text with a hint for screen readers.
 */
import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

/**
 * Each translation takes Bokmål, English and Nynorsk, in that order; a swap would compile and show
 * the wrong language. The two feedback entries differ in where they lead:
 * customer_feedback_website says that a browser opens, customer_feedback does not, so pick the one
 * that fits the target. The parking entry keeps its text under buttonText, the others under
 * button. The empty second argument means that no organisation gets a wording of its own here.
 */
export const ContactSheetTexts = orgSpecificTranslations(
  {
    header: {
      title: translation('Kontakt Orv', 'Contact Orv', 'Kontakt Orv'),
    },
    customer_service: {
      button: translation('Kontakt kundeservice', 'Contact customer service', 'Kontakt kundeservice'),
      a11yHint: translation(
        'Aktivér for å kontakte kundeservice, åpner side i nettleser',
        'Activate to contact customer service, opens page in browser',
        'Trykk for å kontakte kundeservice, åpner side i nettlesar',
      ),
    },
    customer_feedback_website: {
      button: translation(
        'Forbedre appen (åpnes i nettleser)',
        'Improve the app (opens in browser)',
        'Forbetre appen (opnar i nettlesar)',
      ),
      a11yHint: translation(
        'Aktivér for å foreslå forbedringer, åpner side i nettleser',
        'Activate to suggest improvements, opens page in browser',
        'Trykk for å foreslå forbetringar, opnar side i nettlesar',
      ),
    },
    customer_feedback: {
      button: translation('Forbedre appen', 'Improve the app', 'Forbetre appen'),
      a11yHint: translation(
        'Aktivér for å foreslå forbedringer',
        'Activate to suggest improvements',
        'Aktivér for å foreslå forbetringar',
      ),
    },
    parking_violations: {
      buttonText: translation(
        'Rapporter feilparkert sparkesykkel',
        'Report wrongly parked scooter',
        'Rapporter feilparkert sparkesykkel',
      ),
      a11yHint: translation(
        'Aktivér for å rapportere feilparkert sparkesykkel',
        'Activate to report wrongly parked scooter',
        'Aktivér for å rapportere feilparkert sparkesykkel',
      ),
    },
  },
  {},
);
