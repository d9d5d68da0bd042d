/*
 * Holds the wording of the harbor search, with Bokmål, English and Nynorsk in that order in each
 * translation call. Texts that mention a harbor are functions of its name, and the others are
 * ready values. Both kinds must still go through t to become a string in the traveller's language.
 */
import { translation } from '@/core/translations/commons';

export const HarborSearchTexts = {
  searchField: {
    placeholder: translation('Søk etter kai', 'Search for a harbor', 'Søk etter kai'),
  },
  header: {
    titleFrom: translation('Velg kai for avreise', 'Search for departure harbor', 'Vel kai for avreise'),
    titleTo: translation('Velg kai for ankomst', 'Search for destination harbor', 'Vel kai for framkomst'),
  },
  stopPlaces: {
    from: translation('Fra', 'From', 'Frå'),
    to: translation('Til', 'To', 'Til'),
  },
  results: {
    resultsHeading: translation('Søkeresultater', 'Search results', 'Søkeresultat'),
    nearestHeading: translation('Nærmest deg', 'Nearest', 'Nærast deg'),
    departureHeading: translation('Avreisekaier', 'Departure harbors', 'Avreisekaier'),
    // Takes the departure harbor, not the destination: 'Vik' gives 'Destination harbors from Vik'
    // in English.
    arrivalHeading: (harborName: string) =>
      translation(
        `Ankomststeder fra ${harborName}`,
        `Destination harbors from ${harborName}`,
        `Framkomststader frå ${harborName}`,
      ),
    item: {
      // Puts the kind of place before the name, so 'Vik' is read as 'Harbor Vik'.
      a11yLabel: (harborName: string) =>
        translation(`Kai ${harborName}`, `Harbor ${harborName}`, `Kai ${harborName}`),
      a11yHint: translation(
        'Aktivér for å velge denne kaia.',
        'Activate to select this this harbor.',
        'Aktivér for å velje denne kaia.',
      ),
    },
  },
  messages: {
    emptyResult: translation(
      'Fant ingen søkeresultat',
      'No search results to display',
      'Fann ingen søkeresultat',
    ),
  },
};
