import type { Coordinates } from '@/core/location/types';
import type { Harbor } from '@/domain/transit/harbors/types';
import { coordinatesDistanceInMetres } from '@/features/location/location';

const MIN_SEARCH_LENGTH = 2;

/** One letter fits nearly every name. */
export const isSearch = (searchText: string) => searchText.length >= MIN_SEARCH_LENGTH;

/** The harbours with the text in their name, the nearest first, or by name if nobody knows where the traveller is. */
export const arrangeHarbors = (harbors: Harbor[], searchText: string, position?: Coordinates) =>
  harbors
    .filter(({ name }) => !isSearch(searchText) || name.toLowerCase().includes(searchText.toLowerCase()))
    .sort((a, b) =>
      position ? compare(getDistance(position, a), getDistance(position, b)) : compare(a.name, b.name),
    );

const getDistance = (position: Coordinates, { latitude, longitude }: Harbor) =>
  latitude === undefined || longitude === undefined
    ? Infinity
    : coordinatesDistanceInMetres(position, { latitude, longitude });

const compare = <Value extends string | number>(a: Value, b: Value) => (a < b ? -1 : Number(a > b));
