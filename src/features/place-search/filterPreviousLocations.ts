import type { GeoLocation, Location } from '@/core/location/types';
import type { FavoriteLocation } from '@/features/favorites/types';
import { getLocationLayer } from '@/features/location/location';

export interface LocationSearchResult {
  location: Exclude<Location, GeoLocation>;
  /** Only for a favourite place. */
  favoriteInfo?: Omit<FavoriteLocation, 'location'>;
}

/** Whether a name begins with what the traveller has typed. */
export const isNameMatching = (name: string | undefined, searchText: string) =>
  !!name?.toLowerCase().startsWith(searchText.toLowerCase());

/** The places used last; once something is typed, those that match, after the favourites that do. */
export function filterPreviousLocations(
  searchText: string,
  previousLocations: Location[] = [],
  favorites: FavoriteLocation[] = [],
  onlyLocalTariffZoneAuthority = false,
): LocationSearchResult[] {
  const isAllowed = (location: Location) =>
    !onlyLocalTariffZoneAuthority || getLocationLayer(location) === 'venue';
  const previous = previousLocations
    .filter((location) => location.resultType !== 'geolocation')
    .filter(isAllowed)
    .map((location) => ({ location }));
  if (!searchText) return previous;

  const matchingFavorites = favorites
    .filter(({ name, location }) => [location.name, name].some((text) => isNameMatching(text, searchText)))
    .filter(({ location }) => isAllowed(location) && location.resultType === 'search')
    .map(({ location, ...favoriteInfo }) => ({ location, favoriteInfo }));
  return [
    ...matchingFavorites,
    ...previous.filter(({ location }) => isNameMatching(location.name, searchText)),
  ];
}
