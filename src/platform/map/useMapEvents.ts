import type { Map as MapLibreMap, MapMouseEvent, PointLike } from 'maplibre-gl';
import { type RefObject, useEffect, useRef } from 'react';
import { toCorners, toPosition } from './geometry';
import type { PressTarget } from './mapContext';
import { queryFeatures } from './mapQueries';
import type { MapState, NativeProps } from './types';

/** Tells the screen of presses and of the camera's moves, in the words of the phone's map. */
export function useMapEvents(
  mapRef: RefObject<MapLibreMap>,
  pressTargets: Set<PressTarget>,
  props: NativeProps<'MapView'>,
) {
  const handlers = useRef(props);
  useEffect(() => {
    handlers.current = props;
  });

  useEffect(() => {
    const map = mapRef.current;
    let isGestureActive = false;

    const readState = (): MapState => ({
      properties: {
        center: toPosition(map.getCenter()),
        bounds: toCorners(map.getBounds()),
        zoom: map.getZoom(),
        heading: map.getBearing(),
        pitch: map.getPitch(),
      },
      gestures: { isGestureActive },
    });
    const readRegion = () => {
      const { center, bounds, zoom, heading, pitch } = readState().properties;
      return {
        type: 'Feature' as const,
        geometry: { type: 'Point' as const, coordinates: center },
        properties: {
          zoomLevel: zoom,
          heading,
          pitch,
          visibleBounds: [bounds.ne, bounds.sw],
          animated: !isGestureActive,
          isUserInteraction: isGestureActive,
        },
      };
    };
    const press = (event: MapMouseEvent) => {
      // What stands on the map, such as a marker with a button, takes its own presses.
      if (event.originalEvent.target !== map.getCanvas()) return;
      if (!pressSource(map, pressTargets, event)) handlers.current.onPress?.(toPressedPoint(event));
    };

    const subscriptions = [
      map.on('click', press),
      map.on('contextmenu', (event) => handlers.current.onLongPress?.(toPressedPoint(event))),
      map.on('load', () => handlers.current.onDidFinishLoadingMap?.()),
      map.on('idle', () => handlers.current.onMapIdle?.(readState())),
      map.on('move', (event) => {
        isGestureActive = event.originalEvent !== undefined;
        handlers.current.onCameraChanged?.(readState());
        handlers.current.onRegionIsChanging?.(readRegion());
      }),
      map.on('moveend', () => {
        handlers.current.onRegionDidChange?.(readRegion());
        isGestureActive = false;
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.unsubscribe());
  }, [mapRef, pressTargets]);
}

const toPressedPoint = ({ lngLat, point }: MapMouseEvent) => ({
  type: 'Feature' as const,
  geometry: { type: 'Point' as const, coordinates: toPosition(lngLat) },
  properties: { screenPointX: point.x, screenPointY: point.y },
});

/** Gives the press to the source that drew the topmost layer among the sources hit. */
function pressSource(map: MapLibreMap, targets: Set<PressTarget>, { point, lngLat }: MapMouseEvent) {
  const order = map.getLayersOrder();
  const hits = [...targets].flatMap((target) => {
    const { hitbox, layerIds } = target;
    if (![...layerIds].some((id) => map.getLayer(id))) return [];
    const [x, y] = [hitbox.width / 2, hitbox.height / 2];
    const box: [PointLike, PointLike] = [
      [point.x - x, point.y - y],
      [point.x + x, point.y + y],
    ];
    const features = queryFeatures(map, box, layerIds);
    const height = Math.max(...[...layerIds].map((id) => order.indexOf(id)));
    return features.length > 0 ? [{ target, features, height }] : [];
  });
  const [top] = hits.sort((a, b) => b.height - a.height);
  top?.target.onPress?.({
    features: top.features,
    coordinates: { latitude: lngLat.lat, longitude: lngLat.lng },
    point: { x: point.x, y: point.y },
  });
  return top !== undefined;
}
