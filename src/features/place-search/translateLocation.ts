import type { Location } from '@/core/location/types';

/** A place as it stands in error reports. */
export function translateLocation(location: Location | undefined) {
  if (!location) return 'Undefined location';
  if (location.resultType === 'geolocation') return location.id;
  return [location.id, location.name, location.locality].join('--');
}
