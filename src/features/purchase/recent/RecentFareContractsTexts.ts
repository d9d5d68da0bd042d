import { translation } from '@/core/translations/commons';

export const RecentFareContractsTexts = {
  titles: {
    moreTravelers: translation('andre kategorier', 'other categories', 'andre kategoriar'),
    loading: translation('Laster tidligere kjøp', 'Loading recent purchases', 'Lastar tidlegare kjøp'),
  },
  a11yPreLabels: {
    zones: {
      oneZone: translation('i sone: ', 'in zone:', 'i sone: '),
      multipleZones: translation(
        'mellom følgende soner:',
        'between the following zones:',
        'mellom følgjande soner:',
      ),
    },
    transportModes: translation(
      'vil være gyldig for transportmidlene: ',
      'will be valid for the transport modes: ',
      'vil vere gyldig for transportmidla: ',
    ),
    travellers: translation(
      'for følgende reisende: ',
      'for the following travellers: ',
      'for følgjande reisande: ',
    ),
    harbors: {
      oneWayTrip: (from: string, to: string) =>
        translation(
          `En vei, fra ${from}, til ${to}`,
          `One way, from ${from}, to ${to}`,
          `Ein veg, frå ${from}, til ${to}`,
        ),
      returnTrip: (from: string, to: string) =>
        translation(
          `Tur/retur, fra ${from}, til ${to}`,
          `Round trip, from ${from}, to ${to}`,
          `Tur/retur, frå ${from}, til ${to}`,
        ),
    },
  },
  repeatPurchase: {
    label: translation('Gjenta kjøp', 'Repeat purchase', 'Gjenta kjøp'),
    a11yHint: translation(
      'Aktivér for å gjenta kjøp',
      'Activate to repeat purchase',
      'Aktivér for å gjenta kjøp',
    ),
  },
};
