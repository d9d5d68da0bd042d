/*
 * Holds the wording for searching stop places and zones, with spoken labels, hints and messages
 * for a failed or empty search. Each text is given in Bokmål, English and Nynorsk, in that order,
 * and the order decides which language a reader gets. Texts that contain a name are functions, to
 * be called with the name before the result is translated.
 */
import { translation } from '@/core/translations/commons';

export const TariffZoneSearchTexts = {
  searchField: {
    placeholder: translation('Søk etter holdeplass', 'Search for a stop place', 'Søk etter haldeplass'),
  },
  header: {
    title: translation('Søk etter holdeplass/sone', 'Search for stop/zone', 'Søk etter haldeplass/sone'),
  },
  zones: {
    heading: translation('Soner', 'Zones', 'Soner'),
    item: {
      // The name goes into all three languages unchanged: `A` gives "Sone A", "Zone A" and "Sone
      // A".
      a11yLabel: (zoneName: string) =>
        translation(`Sone ${zoneName}`, `Zone ${zoneName}`, `Sone ${zoneName}`),
      a11yHint: translation(
        'Aktivér for å velge denne sonen.',
        'Activate to select this zone.',
        'Aktiver for å velje denne sona.',
      ),
    },
  },
  results: {
    heading: translation('Søkeresultater', 'Search results', 'Søkeresultat'),
    item: {
      // Stop place first, zone second. Both are strings, so the compiler won't notice if they are
      // swapped.
      a11yLabel: (stopPlaceName: string, zoneName: string) =>
        translation(
          `Stoppested ${stopPlaceName} i sone ${zoneName}`,
          `Stop place ${stopPlaceName} in zone ${zoneName}`,
          `Stoppestad ${stopPlaceName} i sone ${zoneName}`,
        ),
      a11yHint: translation(
        'Aktivér for å velge dette stoppestedet.',
        'Activate to select this stop place.',
        'Aktivér for å velje denne stoppestaden.',
      ),
      // Reads the same as the label of a zone item, but is a separate entry, so a change to one
      // doesn't reach the other.
      zoneLabel: (zoneName: string) =>
        translation(`Sone ${zoneName}`, `Zone ${zoneName}`, `Sone ${zoneName}`),
    },
  },
  messages: {
    networkError: translation(
      'Hei, er du på nett? Vi kan ikke søke siden nettforbindelsen din mangler eller er ustabil.',
      'Hi, are you connected? We are unable to conduct a search, since your connection is missing or unstable',
      'Hei, er du på nett? Vi klarar ikkje søke då du har manglande eller ustabil tilkoping til internett.',
    ),
    defaultError: translation(
      'Oops - vi feila med søket. Supert om du prøver igjen 🤞',
      'Whoops – our search failed. Please try again 🤞',
      'Oops - søket vårt feila. Ver venleg og prøv igjen 🤞',
    ),
    emptyResult: translation(
      'Fant ingen søkeresultat',
      'No search results to display',
      'Fant ingen søkeresultat',
    ),
  },
};
