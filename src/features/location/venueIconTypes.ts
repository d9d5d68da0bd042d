import type { Location } from '@/core/location/types';
import { onlyUniques } from '@/core/utils/onlyUniques';

export type VenueIconType = 'bus' | 'tram' | 'rail' | 'airport' | 'boat' | 'unknown';

const venueIconTypes: Record<string, VenueIconType> = {
  onstreetBus: 'bus',
  busStation: 'bus',
  coachStation: 'bus',
  onstreetTram: 'tram',
  tramStation: 'tram',
  railStation: 'rail',
  metroStation: 'rail',
  airport: 'airport',
  harbourPort: 'boat',
  ferryPort: 'boat',
  ferryStop: 'boat',
};

/** What kinds of venue a place is, judged by the geocoder's categories. */
export const getVenueIconTypes = (categories: readonly string[]) =>
  categories.map((category) => venueIconTypes[category] ?? 'unknown').filter(onlyUniques);

/** Whether something leaves from the place itself. Towns and landmarks are venues too. */
export const isStopPlace = (place: Location) =>
  place.resultType !== 'geolocation' &&
  place.layer === 'venue' &&
  getVenueIconTypes(place.category ?? []).some((type) => type !== 'unknown');
