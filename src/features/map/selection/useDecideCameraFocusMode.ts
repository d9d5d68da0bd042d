import { type RefObject, useEffect, useState } from 'react';
import { StreetMode } from '@/core/journey-planner/enums';
import { mapPositionToCoordinates } from '@/core/map/mapPositions';
import type { PointFeature } from '@/core/map/types';
import { tripsSearch } from '@/domain/transit/tripsApi';
import type { TripModes } from '@/domain/transit/tripTypes';
import type { Coordinates } from '@/features/location/types';
import type { MapViewRef } from '@/platform/map';
import { findEntityAtClick } from '../geometry/featuresAtClick';
import { shouldShowMapLines, shouldZoomToFeature } from '../geometry/mapFeatures';
import { createMapLines } from '../geometry/mapLines';
import type { CameraFocusMode, MapSelectionAction } from '../types';

const LONGEST_WALK_METRES = 5000;

/** What the camera goes to. A new choice forgets the last one's walk at once, and an answer that comes late. */
export function useDecideCameraFocusMode(
  fromCoordinates: Coordinates | undefined,
  selection: MapSelectionAction | undefined,
  mapViewRef: RefObject<MapViewRef | null>,
  skipWalkingLines = false,
  skipZoom = false,
) {
  const [decision, setDecision] = useState<{ selection: MapSelectionAction; focusMode?: CameraFocusMode }>();

  useEffect(() => {
    if (!selection) return;
    let isCurrent = true;
    const decide = async () => {
      const focusMode = await decideFocusMode();
      if (isCurrent) setDecision({ selection, focusMode });
    };
    const decideFocusMode = async (): Promise<CameraFocusMode | undefined> => {
      if (selection.source === 'my-position') return { mode: 'my-position', coordinates: selection.coords };
      const entity = await findSelectedEntity(selection, mapViewRef);
      if (!entity) return undefined;
      const walk =
        !skipWalkingLines && fromCoordinates && shouldShowMapLines(entity)
          ? await findWalk(fromCoordinates, entity).catch(() => undefined)
          : undefined;
      return walk
        ? { mode: 'map-lines', ...walk }
        : { mode: 'entity', entityFeature: entity, zoomTo: !skipZoom && shouldZoomToFeature(entity) };
    };
    void decide();
    return () => {
      isCurrent = false;
    };
  }, [selection, fromCoordinates, mapViewRef, skipWalkingLines, skipZoom]);

  return decision?.selection === selection ? decision?.focusMode : undefined;
}

/** The thing on the map that a choice means, if it means one. */
async function findSelectedEntity(
  selection: MapSelectionAction | undefined,
  mapViewRef: RefObject<MapViewRef | null>,
): Promise<PointFeature | undefined> {
  if (selection?.source === 'map-item') return selection.feature;
  if (selection?.source === 'map-click') return findEntityAtClick(selection.feature, mapViewRef);
  return undefined;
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
