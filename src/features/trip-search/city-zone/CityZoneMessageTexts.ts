/*
 * Holds the wording around transport on demand, each text in Bokmål, English and Nynorsk; the
 * arguments must keep that order.
 */
import { translation } from '@/core/translations/commons';

export const CityZoneMessageTexts = {
  // A function, as the zone's name goes into the sentence: "Sentrum" gives "Travel from address to
  // address in Sentrum with Orv Bestill."
  message: (zoneName: string) =>
    translation(
      `Reis fra adresse til adresse i ${zoneName} med Orv Bestill.`,
      `Travel from address to address in ${zoneName} with Orv Bestill.`,
      `Reis frå adresse til adresse i ${zoneName} med Orv Bestill.`,
    ),
  actionButtons: {
    bookByPhone: translation('Bestill på telefon', 'Book by phone', 'Bestill på telefonen'),
    bookOnline: translation('Bestill på nett', 'Book online', 'Bestill på nettet'),
    moreInfo: translation('Mer info', 'More info', 'Meir info'),
  },
  a11yHintForExternalContent: translation(
    'Aktivér for å åpne ekstern side',
    'Activate to open external content',
    'Aktiver for å opne ekstern side',
  ),
  a11yHintForPhone: translation('Aktiver for å ringe', 'Activate to call', 'Aktiver for å ringe'),
};
