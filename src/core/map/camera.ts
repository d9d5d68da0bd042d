import type { RefObject } from 'react';
import type { Coordinates } from '@/core/location/types';
import type { CameraPadding, CameraRef, CameraStop, MapViewRef } from '@/platform/map';
import { getScreenHeight } from '@/platform/screenSize';

/** A map opens where its camera is told to, without a flight from elsewhere. */
export const MapCameraConfig = { animationMode: 'moveTo' } as const;

const edge = 0.1 * getScreenHeight();

/** Puts what the camera looks at a little above the middle, where a sheet leaves it free. */
export const SLIGHTLY_RAISED_MAP_PADDING: CameraPadding = {
  paddingTop: edge,
  paddingBottom: 2 * edge,
  paddingLeft: edge,
  paddingRight: edge,
};

type MapCameraRef = RefObject<CameraRef | null>;

interface Flight {
  coordinates?: Coordinates;
  padding?: CameraPadding;
  mapCameraRef: MapCameraRef;
  zoomLevel?: number;
  animationDuration?: number;
  animationMode?: CameraStop['animationMode'];
}

export function flyToLocation({
  coordinates,
  padding,
  mapCameraRef,
  zoomLevel,
  animationDuration = 750,
  animationMode = 'flyTo',
}: Flight) {
  if (!coordinates) return;
  mapCameraRef.current?.setCamera({
    centerCoordinate: [coordinates.longitude, coordinates.latitude],
    padding,
    zoomLevel,
    animationMode,
    animationDuration,
  });
}

/** `padding` is one number for all sides, or top, right, bottom, left. */
export function fitBounds(
  southWest: Coordinates,
  northEast: Coordinates,
  mapCameraRef: MapCameraRef,
  padding: number | number[] = [100, 100],
) {
  mapCameraRef.current?.fitBounds(
    [northEast.longitude, northEast.latitude],
    [southWest.longitude, southWest.latitude],
    padding,
    1000,
  );
}

/** Shows the surroundings of a place, `distance` degrees to each side. */
export function fitCameraWithinLocation(
  { latitude, longitude }: Coordinates,
  mapCameraRef: MapCameraRef,
  padding: number | number[] = 0,
  distance = 0.003,
) {
  fitBounds(
    { latitude: latitude - distance, longitude: longitude - distance },
    { latitude: latitude + distance, longitude: longitude + distance },
    mapCameraRef,
    padding,
  );
}

const zoomBy =
  (levels: number) => async (mapViewRef: RefObject<MapViewRef | null>, mapCameraRef: MapCameraRef) => {
    const zoom = (await mapViewRef.current?.getZoom()) ?? 10;
    mapCameraRef.current?.zoomTo(zoom + levels, 200);
  };

/** @unused */
export const zoomIn = zoomBy(1);

/** @unused */
export const zoomOut = zoomBy(-1);
