import type { Location } from '@/core/location/types';
import { coordinatesDistanceInMetres } from '@/features/location/location';

/** Metres as the crow flies; nothing unless both places are known. */
export const getDistanceFrom = (
  location: Location | null,
  { latitude, longitude }: { latitude?: number; longitude?: number },
) =>
  location && latitude && longitude
    ? coordinatesDistanceInMetres(location.coordinates, { latitude, longitude })
    : undefined;
