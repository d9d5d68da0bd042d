/*
 * Runs `filterPreviousLocations` over one fixed history and one fixed list of favourites. Each row
 * gives the typed text, whether only stops count, and the expected offers in order.
 */
import { expect, test } from 'vitest';
import type { SearchLocation } from '@/core/location/types';
import type { FavoriteLocation } from '@/features/favorites/types';
import { filterPreviousLocations } from './filterPreviousLocations';

/**
 * The name doubles as the id, and the layer defaults to 'venue', the one layer that passes when
 * only stops are wanted.
 */
const createPlace = (name: string, layer = 'venue'): SearchLocation => ({
  resultType: 'search',
  id: name,
  name,
  label: name,
  layer,
  coordinates: { latitude: 62, longitude: 6 },
});

const history = [createPlace('Torget'), createPlace('Torvveien 3', 'address'), createPlace('Kaia')];
/**
 * One favourite for each way to match or fail: 'work' by the name of its place, 'home' by its own
 * name alone, and 'old' by both, though its location is itself of type 'favorite' and so is
 * dropped.
 */
const favorites: FavoriteLocation[] = [
  { id: 'work', name: 'Jobb', location: createPlace('Torget') },
  { id: 'home', name: 'Tore', location: createPlace('Fjordveien 1', 'address') },
  { id: 'old', name: 'Tor', location: { ...createPlace('Torp'), resultType: 'favorite', favoriteId: 'x' } },
];

// With no text the history comes back whole and without favourites. 'tor' puts favourites first,
// and Torget then appears twice, as 'work' and as history, since nothing merges the two. Asking
// for stops only removes the addresses, 'home' and 'Torvveien 3'. 'org' finds nothing although it
// occurs inside 'Torget', because a match must be at the start of a name.
test.each([
  ['', false, ['Torget', 'Torvveien 3', 'Kaia']],
  ['tor', false, ['work', 'home', 'Torget', 'Torvveien 3']],
  ['tor', true, ['work', 'Torget']],
  ['org', false, []],
])('for "%s", only stops: %s, it offers %j', (text, onlyStops, expected) => {
  // A favourite is reported by its id and a place from the history by its name, so the expected
  // lists show where each result came from as well as its order.
  const results = filterPreviousLocations(text, history, favorites, onlyStops);
  expect(results.map(({ favoriteInfo, location }) => favoriteInfo?.id ?? location.name)).toEqual(expected);
});
