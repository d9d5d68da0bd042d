/*
 * Turns a screen's two parameters into actual places and remembers the last pair it resolved. Each
 * render looks up both values through `resolvePlace`, which falls back on that remembered pair
 * when a value gives no place by itself. A journey is handled in two steps: the effect writes its
 * two ends back as ordinary search parameters, and the render that follows resolves those. Until
 * then the former places are still returned.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { Location } from '@/core/location/types';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import type { FavoriteLocation } from '@/features/favorites/types';
import type { JourneyHistoryEntry } from '@/features/location/HistoryStore';
import type { LocationSearchValue } from '@/features/location/useLocationSearchValue';

interface TripPlaces {
  from?: Location;
  to?: Location;
}

/**
 * The places that this screen's parameters stand for. A favourite stands for its place as it is now; a journey
 * from the history takes the place of both parameters, `fromLocation` and `toLocation`.
 */
export function useUpdatedLocation(
  fromValue?: LocationSearchValue,
  toValue?: LocationSearchValue,
): TripPlaces {
  const { favorites } = useFavoritesContext();
  // Holds the places of the latest render that changed them. This is what keeps a place on the
  // screen after its favourite is deleted, and while a journey is being written to the parameters.
  const [last, setLast] = useState<TripPlaces>({});
  const places = {
    from: resolvePlace(fromValue, favorites, last.from),
    to: resolvePlace(toValue, favorites, last.to),
  };
  // Setting state while rendering makes React render again at once, and the comparison by
  // reference is what ends this. `resolvePlace` must therefore return objects that already exist;
  // a fresh copy on each call would differ every time and the rendering would never settle.
  if (places.from !== last.from || places.to !== last.to) setLast(places);

  const { setParams } = useNavigation<{ setParams: (params: object) => void }>();
  // If both values are journeys, the first one found, `fromValue`, counts. `journeyData` is passed
  // on uncopied, so the effect below runs again only when it is another object.
  const journey = [fromValue, toValue].find((value) => value?.resultType === 'journey')?.journeyData;
  useEffect(() => {
    if (!journey) return;
    // The first place of the entry becomes the start and the second the destination: an entry [A,
    // B] gives `fromLocation` A and `toLocation` B, whichever parameter carried it.
    const [fromLocation, toLocation] = journey.map(toSearchLocation);
    // Both parameters are replaced in one call, so the journey value is gone afterwards and the
    // effect stops at its first line the next time.
    setParams({ fromLocation, toLocation });
  }, [journey, setParams]);

  return places;
}

export function resolvePlace(
  value: LocationSearchValue | undefined,
  favorites: FavoriteLocation[],
  lastPlace: Location | undefined,
): Location | undefined {
  switch (value?.resultType) {
    case undefined:
      return undefined;
    case 'search':
    case 'geolocation':
      return value;
    case 'favorite':
      // The favourite is looked up by id on each call, so an edited one gives its new place. If
      // the id is no longer in the list, the place resolved before is kept; on a first render
      // there is none, and the result is undefined.
      return favorites.find(({ id }) => id === value.favoriteId)?.location ?? lastPlace;
    case 'journey':
      // A journey holds two places and can't stand for one, so the old place bridges the time
      // until the effect has replaced the parameters.
      return lastPlace;
  }
}

/**
 * `resultType` comes after the spread so that it wins over one the stored place may carry. With
 * 'search', `resolvePlace` returns the place as it is.
 */
const toSearchLocation = (place: JourneyHistoryEntry[0]): Location => ({ ...place, resultType: 'search' });
