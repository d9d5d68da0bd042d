import { translation } from '@/core/translations/commons';

export const TripPlaceTexts = {
  departurePicker: {
    label: translation('Fra', 'From', 'Frå'),
    a11yLabel: translation('Velg avreisested', 'Select place of departure', 'Vel avreisestad'),
    a11yHint: translation(
      'Aktivér for å søke etter adresse eller sted',
      'Activate to search for an address or location',
      'Aktivér for å søke etter adresse eller stad',
    ),
  },
  destinationPicker: {
    label: translation('Til', 'To', 'Til'),
    a11yLabel: translation('Velg ankomststed', 'Select place of arrival', 'Vel framkomststad'),
    a11yHint: translation(
      'Aktivér for å søke etter adresse eller sted',
      'Activate to search for an address or location',
      'Aktivér for å søke etter adresse eller stad',
    ),
  },
  locationButton: {
    a11yLabel: {
      update: translation('Oppdater posisjon', 'Update position', 'Oppdater posisjon'),
      use: translation('Bruk min posisjon', 'Use my location', 'Bruk min posisjon'),
    },
  },
  swapButton: {
    a11yLabel: translation(
      'Bytt avreisested og ankomststed',
      'Swap place of departure/arrival',
      'Byt avreisestad og framkomststad',
    ),
  },
  updatingLocation: translation('Oppdaterer posisjon', 'Updating location', 'Oppdaterer posisjon'),
};
