import { pointOf } from '@/core/map/mapPositions';
import type { MapPosition } from '@/domain/transit/serviceJourneyTypes';
import { FOCUS_ORIGIN } from '@/features/location/location';
import { getMapBounds, toCameraStop } from '@/features/map/geometry/mapLines';
import type { MapLine } from '@/features/map/types';
import type { CameraStop } from '@/platform/map';

/** Shows the whole way; where no line is known, its two ends, and without those the middle of the region. */
export function getRouteCamera(lines: MapLine[], ...ends: (MapPosition | undefined)[]): CameraStop {
  const points = ends.flatMap((end) => (end ? [pointOf(end).coordinates] : []));
  const coordinates = points.length > 0 ? points : [pointOf(FOCUS_ORIGIN).coordinates];
  return toCameraStop(
    getMapBounds(lines) ?? getMapBounds([{ geometry: { type: 'LineString', coordinates } }]),
  );
}
