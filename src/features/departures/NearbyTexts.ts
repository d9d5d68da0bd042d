import { translation } from '@/core/translations/commons';

export const NearbyTexts = {
  search: {
    label: translation('Fra', 'From', 'Frå'),
  },
  location: {
    departurePicker: {
      label: translation('Fra', 'From', 'Frå'),
      a11yLabel: translation('Velg avreisested', 'Choose place of departure', 'Vel stad for avgang'),
      a11yHint: translation(
        'Aktivér for å søke etter adresse eller sted',
        'Activate to search for an address or location',
        'Aktivér for å søke etter adresse eller stad',
      ),
    },
    locationButton: {
      a11yLabel: translation('Bruk min posisjon', 'Use my location', 'Bruk min posisjon'),
    },
  },
  stateAnnouncements: {
    noAccessToLocationTitle: translation(
      'Holdeplasser i nærheten er ikke tilgjengelig.',
      'Nearby departures are not available.',
      'Haldeplassar i nærleiken er ikkje tilgjengeleg.',
    ),
    noAccessToLocation: translation(
      'Del din posisjon for å finne holdeplasser i nærheten. Bruk søkefeltet for å finne andre holdeplasser.',
      'Share your location to find nearby stops. Use the search field to find other stops.',
      'Del posisjonen din for å finne haldeplassar i nærleiken. Bruk søkjefeltet for å finne andre haldeplassar.',
    ),
    sharePositionButton: {
      title: translation('Del din posisjon', 'Share your position', 'Del posisjonen din'),
    },
    updatingLocation: translation(
      'Oppdaterer posisjon for å finne avganger i nærheten.',
      'Updating your location to find nearby departures',
      'Oppdaterar posisjon for å finne avgangar i nærleiken.',
    ),
    loadingFromCurrentLocation: translation(
      'Laster avganger i nærheten av gjeldende posisjon',
      'Loading departures near your current location',
      'Lastar avgangar nær gjeldande posisjon',
    ),
    loadingFromGivenLocation: (placeName: string) =>
      translation(
        `Laster avganger i nærheten av ${placeName}`,
        `Loading departures near ${placeName}`,
        `Lastar avgangar nær ${placeName}`,
      ),
    emptyNearbyLocationsTitle: translation(
      'Finner ingen holdeplasser i nærheten',
      'No nearby stop places found',
      'Finn ingen haldeplassar i nærleiken',
    ),
    emptyNearbyLocationsDetails: translation(
      'Prøv å søke på et annet navn eller bruk et annet stoppested for å finne avganger i nærheten.',
      'Try to search for another name or use another stop place to find departures nearby.',
      'Prøv å søkje på eit anna namn eller bruk ein annan stoppestad for å finne avgangar i nærleiken.',
    ),
  },
};
