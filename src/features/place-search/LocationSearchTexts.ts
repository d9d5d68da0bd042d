import { translation } from '@/core/translations/commons';

export const LocationSearchTexts = {
  searchField: {
    placeholder: translation('Sted eller adresse', 'Place or address', 'Stad eller adresse'),
  },
  header: {
    title: translation('Søk', 'Search', 'Søk'),
  },
  results: {
    previousResults: {
      heading: translation('Sist brukte steder', 'Most recent locations', 'Sist brukte stadar'),
    },
    searchResults: {
      heading: translation('Søkeresultater', 'Search results', 'Søkeresultat'),
    },
  },
  journeySearch: {
    previousJourneyResults: {
      heading: translation('Sist brukte reisesøk', 'Most recent journeys', 'Sist brukte reisesøk'),
    },
    result: {
      a11yLabel: (fromName: string, toName: string) =>
        translation(
          `Reise fra ${fromName} til ${toName}.`,
          `Journey from ${fromName} to ${toName}.`,
          `Reise frå ${fromName} til ${toName}.`,
        ),
      a11yHint: translation(
        'Aktivér for å søke etter reiser for disse stedene.',
        'Activate to search for trips for these locations.',
        'Aktivér for å søke etter reiser for desse stadene.',
      ),
    },
  },
  locationResults: {
    a11y: {
      activateToUse: translation(
        'Aktivér for å bruke dette stedet',
        'Activate to use this location',
        'Aktivér for å bruke denne staden',
      ),
    },
    category: {
      bus: translation('Bussholdeplass', 'Bus stop', 'Busshaldeplass'),
      tram: translation('Trikkeholdeplass', 'Tram stop', 'Trikkehaldeplass'),
      rail: translation('Togstasjon', 'Train station', 'Togstasjon'),
      airport: translation('Flyplass', 'Airport', 'Flyplass'),
      boat: translation('Fergeleie', 'Ferry stop', 'Ferjekai'),
      unknown: translation('Lokasjon', 'Location', 'Stad'),
      location: translation('Lokasjon', 'Location', 'Stad'),
    },
  },
  messages: {
    networkError: translation(
      'Hei, er du på nett? Vi kan ikke søke siden nettforbindelsen din mangler eller er ustabil.',
      "Are you online? We're unable to conduct a search since your device seems to be offline or the connection is unstable",
      'Hei, er du på nett? Vi klarar ikkje søke sidan tilkoplinga til internett manglar eller er ustabil.',
    ),
    defaultError: translation(
      'Oops - vi feila med søket. Supert om du prøver igjen 🤞',
      'Oops - our search engine failed. Please try again 🤞',
      'Oops - det oppstod ein feil med søket. Ver venleg og prøv igjen 🤞',
    ),
    emptyResult: translation(
      'Fant ingen søkeresultat',
      'We could not find any search results',
      'Fann ingen søkeresultat',
    ),
  },
  mapSelection: {
    header: {
      title: translation('Søk', 'Search', 'Søk'),
    },
    messages: {
      noResult: {
        title: translation(
          'Akkurat her finner vi ikke noe reisetilbud.',
          'We could not find any available mobility service at this location',
          'Her finn vi ikkje noko reisetilbod akkurat no.',
        ),
        message: translation(
          'Er du i nærheten av en adresse, vei eller stoppested?',
          'Are you nearby an address, public road or stop place?',
          'Er du nær ei gateadresse, veg eller holdeplass?',
        ),
      },
      networkError: {
        title: translation(
          'Vi kan ikke oppdatere kartet.',
          'We failed to update your map',
          'Vi kan ikkje oppdatere kartet.',
        ),
        message: translation(
          'Nettforbindelsen din mangler eller er ustabil.',
          'Your network connection is missing or unstable',
          'Tilkoplinga di til internett manglar eller er ustabil.',
        ),
      },
      updateError: {
        title: translation(
          'Oops - vi feila med å oppdatere kartet.',
          'Oops - we failed to update your map',
          'Oops - det oppstod ein feil med å oppdatere kartet ditt.',
        ),
        message: translation(
          'Supert om du prøver igjen 🤞',
          'Please try again 🤞',
          'Ver venleg og prøv igjen 🤞',
        ),
      },
    },
  },
  onlyStopPlacesCheckbox: translation(
    'Vis kun holdeplasser',
    'Show only stop places',
    'Vis berre haldeplassar',
  ),
};
