import { StreetMode } from '@/core/journey-planner/enums';
import type { Coordinates } from '@/core/location/types';
import { mapPositionToCoordinates } from '@/core/map/mapPositions';
import type { PointFeature } from '@/core/map/types';
import { tripsSearch } from '@/domain/transit/tripsApi';
import type { TripModes } from '@/domain/transit/tripTypes';
import { getCurrentCoordinatesGlobal } from '@/features/location/GeolocationContext';
import { createMapLines } from '../geometry/mapLines';
import type { CameraFocusMode } from '../types';
import { shouldShowMapLines, shouldZoomToFeature } from './recordFeatures';

const LONGEST_WALK_METRES = 5000;

/** Shows the way on foot to a stop or station, where there is one that is not too long. */
export async function focusOnFirstMap(feature: PointFeature): Promise<CameraFocusMode> {
  const from = getCurrentCoordinatesGlobal();
  const walk =
    from && shouldShowMapLines(feature) ? await findWalk(from, feature).catch(() => undefined) : undefined;
  return walk
    ? { mode: 'map-lines', ...walk }
    : { mode: 'entity', entityFeature: feature, zoomTo: shouldZoomToFeature(feature) };
}

async function findWalk(from: Coordinates, { geometry }: PointFeature) {
  const toPlace = (name: string, coordinates: Coordinates) => ({
    resultType: 'geolocation' as const,
    id: '',
    name,
    coordinates,
  });
  const { trip } = await tripsSearch({
    from: toPlace('From Position', from),
    to: toPlace('To Position', mapPositionToCoordinates(geometry.coordinates)),
    arriveBy: false,
    // Only the way on foot: neither side of a ride is asked for.
    modes: { directMode: StreetMode.Foot } as TripModes,
  });
  const walk = trip?.tripPatterns?.[0];
  const distance = walk?.walkDistance ?? 0;
  if (!walk || distance <= 0 || distance > LONGEST_WALK_METRES) return undefined;
  const mapLines = createMapLines(walk.legs);
  return mapLines.length > 0 ? { mapLines, distance } : undefined;
}
