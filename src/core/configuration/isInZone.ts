import { booleanPointInPolygon } from '@turf/boolean-point-in-polygon';
import type { Coordinates } from '@/core/location/types';
import type { TariffZone } from './types';

/** A zone with a broken outline holds no place. */
export function isInZone({ latitude, longitude }: Coordinates, { geometry }: Pick<TariffZone, 'geometry'>) {
  try {
    return booleanPointInPolygon([longitude, latitude], geometry);
  } catch {
    return false;
  }
}
