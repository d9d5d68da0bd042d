import { inThreeLanguages } from './inThreeLanguages';

type Texts = Parameters<typeof inThreeLanguages>;
type Modes = { transportMode: string; transportSubModes?: string[] }[];

const transportMode = (id: string, names: Texts, modes: Modes, descriptions?: Texts) => ({
  id,
  icon: {
    transportMode: modes[0]!.transportMode,
    transportSubMode: modes[0]!.transportSubModes?.[0],
  },
  text: inThreeLanguages(...names),
  description: descriptions && inThreeLanguages(...descriptions),
  modes,
  selectedAsDefault: true,
});

const option = (id: string, value: number, texts: Texts) => ({ id, value, text: inThreeLanguages(...texts) });

/** What travellers can choose from in a trip search; values are seconds, metres a second or factors. */
export const travelSearchFilters = {
  transportModes: [
    transportMode(
      'bus',
      ['Buss', 'Buss', 'Bus'],
      [
        {
          transportMode: 'bus',
          transportSubModes: [
            'localBus',
            'regionalBus',
            'expressBus',
            'nightBus',
            'railReplacementBus',
            'demandAndResponseBus',
          ],
        },
      ],
    ),
    transportMode('tram', ['Trikk', 'Trikk', 'Tram'], [{ transportMode: 'tram' }]),
    transportMode('rail', ['Tog', 'Tog', 'Train'], [{ transportMode: 'rail' }]),
    transportMode(
      'expressboat',
      ['Hurtigbåt', 'Hurtigbåt', 'Express boat'],
      [
        {
          transportMode: 'water',
          transportSubModes: ['highSpeedPassengerService', 'highSpeedVehicleService'],
        },
      ],
    ),
    transportMode(
      'ferry',
      ['Ferje', 'Ferje', 'Ferry'],
      [{ transportMode: 'water', transportSubModes: ['localCarFerry', 'localPassengerFerry'] }],
    ),
    transportMode(
      'airportbus',
      ['Flybuss', 'Flybuss', 'Airport bus'],
      [{ transportMode: 'bus', transportSubModes: ['airportLinkBus'] }],
      ['Kjøp billett om bord', 'Kjøp billett om bord', 'Buy your ticket on board'],
    ),
  ],
  flexibleTransport: {
    id: 'flexibleTransport',
    label: 'new',
    title: inThreeLanguages('Bestillingstransport', 'Bestillingstransport', 'On-demand transport'),
    description: inThreeLanguages(
      'Vis også turer som må bestilles på forhånd',
      'Vis òg turar som må bestillast på førehand',
      'Also show trips that must be booked in advance',
    ),
  },
  travelSearchPreferences: [
    {
      type: 'walkSpeed',
      title: inThreeLanguages('Gangfart', 'Gangfart', 'Walking speed'),
      options: [
        option('slow', 0.9, ['Rolig', 'Roleg', 'Slow']),
        option('normal', 1.33, ['Vanlig', 'Vanleg', 'Normal']),
        option('fast', 1.8, ['Rask', 'Rask', 'Fast']),
      ],
      defaultOption: 'normal',
    },
    {
      type: 'transferSlack',
      title: inThreeLanguages('Tid til bytte', 'Tid til byte', 'Time to change'),
      options: [
        option('short', 60, ['Kort', 'Kort', 'Short']),
        option('normal', 120, ['Vanlig', 'Vanleg', 'Normal']),
        option('long', 600, ['God', 'God', 'Long']),
      ],
      defaultOption: 'normal',
    },
  ],
};
