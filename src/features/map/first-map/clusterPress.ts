/*
 * Makes the press handlers for clusters of stations and of vehicles. Each picks the cluster out of
 * the event, asks its source for the zoom at which it splits, starts the camera's flight and then
 * reports the cluster.
 */
import type { ComponentRef, RefObject } from 'react';
import { flyToLocation, SLIGHTLY_RAISED_MAP_PADDING } from '@/core/map/camera';
import { mapPositionToCoordinates } from '@/core/map/mapPositions';
import type { PointFeature } from '@/core/map/types';
import type { CameraRef, MapViewRef, OnPressEvent, ShapeSource } from '@/platform/map';
import { isClusterFeature } from './recordFeatures';

/** Knows at which zoom a cluster breaks apart. */
export type ClusterSource = RefObject<ComponentRef<typeof ShapeSource> | null>;
export type OnClusterPress = (event: OnPressEvent, source: ClusterSource) => void;

interface Options {
  mapCameraRef: RefObject<CameraRef | null>;
  onClusterClick?: (cluster: PointFeature) => void;
}

/**
 * Looks at the first feature of the press only. An empty press or a single item gives undefined,
 * and the handlers then do nothing.
 */
const findCluster = ({ features: [feature] }: OnPressEvent) =>
  feature && isClusterFeature(feature) ? feature : undefined;

/** Comes close enough to see the stations of a cluster one by one. */
export const zoomToStations =
  ({ mapCameraRef, onClusterClick }: Options): OnClusterPress =>
  async (event, source) => {
    const cluster = findCluster(event);
    if (!cluster) return;
    flyToLocation({
      coordinates: mapPositionToCoordinates(cluster.geometry.coordinates),
      mapCameraRef,
      zoomLevel: (await source.current?.getClusterExpansionZoom(cluster)) ?? 0,
      animationDuration: 200,
    });
    onClusterClick?.(cluster);
  };

/** Comes at least two levels closer, and takes the longer for it the further it is. */
export const zoomToVehicles =
  ({
    mapCameraRef,
    mapViewRef,
    onClusterClick,
  }: Options & { mapViewRef: RefObject<MapViewRef | null> }): OnClusterPress =>
  async (event, source) => {
    const cluster = findCluster(event);
    if (!cluster) return;
    const expansionZoom = (await source.current?.getClusterExpansionZoom(cluster)) ?? 0;
    const zoom = (await mapViewRef.current?.getZoom()) ?? 0;
    // From zoom 14, a cluster that splits at 15 leads to 16, in 200 milliseconds; one that splits
    // at 18 leads to 18, in 400. An unknown splitting zoom counts as 0, so the two levels decide.
    const zoomLevel = Math.max(zoom + 2, expansionZoom);
    flyToLocation({
      coordinates: mapPositionToCoordinates(cluster.geometry.coordinates),
      padding: SLIGHTLY_RAISED_MAP_PADDING,
      mapCameraRef,
      zoomLevel,
      animationDuration: Math.abs(zoom - zoomLevel) * 100,
    });
    // Follows the start of the flight and does not wait for its end.
    onClusterClick?.(cluster);
  };
