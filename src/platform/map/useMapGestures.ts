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
    const hasKeyboard = scrollEnabled && zoomEnabled;
    toggle(map.keyboard, hasKeyboard);
    // Whoever goes through a page by keyboard has nothing to do on a map that stands still.
    map.getCanvas().tabIndex = hasKeyboard ? 0 : -1;
    if (zoomEnabled && !rotateEnabled) map.touchZoomRotate.disableRotation();
    map.setMaxPitch(pitchEnabled ? 60 : 0);
  }, [mapRef, scrollEnabled, zoomEnabled, rotateEnabled, pitchEnabled]);
}
