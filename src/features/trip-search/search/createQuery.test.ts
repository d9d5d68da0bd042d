/*
 * Checks how places, filters and preferences end up in the two kinds of query. Both builders get
 * the same places, so that their differences show: a town keeps its id for public transport but
 * not for a walk, and a walk takes no more than the speed from the preferences.
 */
import { expect, test } from 'vitest';
import { StreetMode } from '@/core/journey-planner/enums';
import type { SearchLocation } from '@/core/location/types';
import type { FiltersSelection, SelectedTransportMode } from '../filters/filtersSelection';
import { createNonTransitQuery } from './createNonTransitQuery';
import { createQuery, defaultJourneyModes } from './createQuery';

const searchTime = { option: 'now', date: '2025-03-05T08:00:00.000Z' } as const;

const stop: SearchLocation = {
  resultType: 'search',
  id: 'stop',
  name: 'Torget',
  label: 'Torget',
  layer: 'venue',
  coordinates: { latitude: 62, longitude: 6 },
};
/**
 * The layer is not "venue", so the category alone can make this a town.
 */
const town: SearchLocation = { ...stop, id: 'town', layer: 'address', category: ['GroupOfStopPlaces'] };

// The last two columns are the ids expected in the transit query and in the walking query. The
// address has the town category in second place, and just the first one counts. The favourite is a
// venue too, but was not picked from a search.
test.each([
  ['a stop', stop, 'stop', 'stop'],
  ['a town', town, 'town', undefined],
  ['an address', { ...town, category: ['Vegadresse', 'GroupOfStopPlaces'] }, undefined, undefined],
  ['a favourite stop', { ...stop, resultType: 'favorite', favoriteId: '1' } as const, undefined, undefined],
])('%s is searched by its id only where that is known to work', (_name, place, byTransit, onFoot) => {
  const query = createQuery(stop, place, { searchTime }, false, undefined, {});
  const walk = createNonTransitQuery(stop, place, { searchTime }, false, undefined, []);
  expect([query.to.place, walk.to.place]).toEqual([byTransit, onFoot]);
});

const onDemand = { accessMode: StreetMode.Flexible, egressMode: StreetMode.Flexible };
const createOption = (id: string, selected: boolean, modes: object[]) =>
  ({ id, selected, modes }) as SelectedTransportMode;

/**
 * "escooter" is no known submode and is dropped from its list. "bicycle" is no known mode, but its
 * entry stays with undefined fields, which `toEqual` treats as equal to `{}`.
 */
const bus = [{ transportMode: 'bus', transportSubModes: ['localBus', 'escooter'] }];
const rail = [{ transportMode: 'rail' }, { transportMode: 'bicycle' }];

// The journey modes passed in are on demand, and they survive without filters or with the bus
// selected. Otherwise walking takes their place. Selecting nothing gives an empty list of modes,
// which is not the same as having no list.
test.each([
  ['no filters', undefined, onDemand],
  [
    'bus alone',
    [createOption('bus', true, bus), createOption('rail', false, rail)],
    { ...onDemand, transportModes: [{ transportMode: 'bus', transportSubModes: ['localBus'] }] },
  ],
  [
    'no bus, and so none on demand',
    [createOption('bus', false, bus), createOption('rail', true, rail)],
    { ...defaultJourneyModes, transportModes: [{ transportMode: 'rail' }, {}] },
  ],
  ['nothing', [createOption('bus', false, bus)], { ...defaultJourneyModes, transportModes: [] }],
])('modes for %s', (_name, transportModes, expected) => {
  const query = createQuery(stop, town, { searchTime }, false, { transportModes }, onDemand);
  expect(query.modes).toEqual(expected);
});

test('sends what the chosen preferences stand for, also when that is 0; of them, walks need the speed', () => {
  const options = [
    { id: 'low', value: 0, text: [{ lang: 'nob', value: 'Lite' }] },
    { id: 'high', value: 5, text: [{ lang: 'nob', value: 'Mye' }] },
  ];
  // The type becomes the name of the field in the query, and the selected option is looked up by
  // its id. "gone" matches no option, so that preference gets no value.
  const createPreference = (type: string, selectedOption: string) => ({ type, selectedOption, options });
  const filters = {
    travelSearchPreferences: [
      createPreference('transferSlack', 'low'),
      createPreference('walkSpeed', 'high'),
      createPreference('walkReluctance', 'gone'),
    ],
  } as unknown as FiltersSelection;

  const query = createQuery(stop, town, { cursor: 'next' }, true, filters, {});
  // Going through JSON drops the undefined fields, as sending does, while the 0 has to come
  // through.
  expect(JSON.parse(JSON.stringify(query))).toMatchObject({ transferSlack: 0, walkSpeed: 5, cursor: 'next' });
  expect([query.walkReluctance, query.when]).toEqual([undefined, undefined]);

  const walk = createNonTransitQuery(stop, town, { searchTime }, true, filters, [StreetMode.Foot]);
  expect(walk).toMatchObject({ when: searchTime.date, arriveBy: true, walkSpeed: 5, directModes: ['foot'] });
  expect(walk).not.toHaveProperty('transferSlack');
});
