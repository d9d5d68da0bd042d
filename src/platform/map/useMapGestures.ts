import type { Map as MapLibreMap } from 'maplibre-gl';
import { type RefObject, useEffect } from 'react';
import type { NativeProps } from './types';

/** Lets the traveller move the map in the ways that the screen allows. */
export function useMapGestures(mapRef: RefObject<MapLibreMap>, props: NativeProps<'MapView'>) {
  const { scrollEnabled = true, zoomEnabled = true, rotateEnabled = true, pitchEnabled = true } = props;
  useEffect(() => {
    const map = mapRef.current;
    const toggle = (handler: { enable(): void; disable(): void }, isEnabled: boolean) =>
      isEnabled ? handler.enable() : handler.disable();
    toggle(map.dragPan, scrollEnabled);
    toggle(map.scrollZoom, zoomEnabled);
    toggle(map.doubleClickZoom, zoomEnabled);
    toggle(map.boxZoom, zoomEnabled);
    toggle(map.touchZoomRotate, zoomEnabled);
    toggle(map.dragRotate, rotateEnabled);
    toggle(map.touchPitch, pitchEnabled);
    toggle(map.keyboard, scrollEnabled && zoomEnabled);
    if (zoomEnabled && !rotateEnabled) map.touchZoomRotate.disableRotation();
    map.setMaxPitch(pitchEnabled ? 60 : 0);
  }, [mapRef, scrollEnabled, zoomEnabled, rotateEnabled, pitchEnabled]);
}
