import { coordinatesDistanceInMetres } from '@/features/location/location';
import type { Location } from '@/features/location/types';

/** Metres as the crow flies; nothing unless both places are known. */
export const getDistanceFrom = (
  location: Location | null,
  { latitude, longitude }: { latitude?: number; longitude?: number },
) =>
  location && latitude && longitude
    ? coordinatesDistanceInMetres(location.coordinates, { latitude, longitude })
    : undefined;
