import { booleanPointInPolygon } from '@turf/boolean-point-in-polygon';
import type { CityZone } from '@/core/configuration/types';
import type { Location } from '@/features/location/types';

/** The first of the zones that the place lies in. */
export function useFindCityZoneInLocation(location: Location | undefined, cityZones?: CityZone[]) {
  if (!location?.coordinates.latitude) return undefined;
  const { longitude, latitude } = location.coordinates;
  return cityZones?.find(({ geometry }) => booleanPointInPolygon([longitude, latitude], geometry));
}
