import { isInZone } from '@/core/configuration/isInZone';
import type { CityZone } from '@/core/configuration/types';
import type { Location } from '@/core/location/types';

/** The first of the zones that the place lies in. */
export function useFindCityZoneInLocation(location: Location | undefined, cityZones?: CityZone[]) {
  if (!location?.coordinates.latitude) return undefined;
  return cityZones?.find((zone) => isInZone(location.coordinates, zone));
}
