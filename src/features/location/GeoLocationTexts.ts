import { translation } from '@/core/translations/commons';

export const GeoLocationTexts = {
  locationPermission: {
    title: translation(
      'Endre telefoninnstillinger for å bruke din posisjon.',
      'Change phone settings to use your location.',
      'Endra telefoninnstillingar for å bruka di posisjon.',
    ),
    titleInBrowser: translation(
      'Tillat posisjon for denne siden i nettleserens innstillinger.',
      "Allow location for this page in your browser's settings.",
      'Tillat posisjon for denne sida i innstillingane til nettlesaren.',
    ),
    message: translation(
      'Vi bruker posisjon til å vise din posisjon i kart og reisesøk, og til å finne holdeplasser og steder i nærheten.',
      'We use location to display your position on the map and in travel searches, and to find stops and places nearby.',
      'Vi brukar posisjon for å vise posisjonen din i kart og reisesøk, og for å finne holdeplassar og stader i nærleiken.',
    ),
    goToSettings: translation('Gå til innstillinger', 'Go to settings', 'Gå til innstillingar'),
    cancel: translation('Avbryt', 'Cancel', 'Avbryt'),
  },
  blockedLocation: {
    title: translation(
      'Du har blokkert posisjonsdeling',
      'Location is blocked',
      'Du har blokkert posisjonsdeling',
    ),
    message: translation(
      'For å kunne bruke posisjonen din må du aktivere lokasjonstjenester på telefonen din.',
      'To use your location, you must enable location services on your phone.',
      'For å kunne bruke posisjonen din må du aktivere lokasjonstjenester på telefonen din.',
    ),
  },
};
