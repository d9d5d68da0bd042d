import { Map as MapLibreMap, Marker, prewarm, setWorkerUrl } from 'maplibre-gl';
import {
  type CSSProperties,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { resolveMapAddress, toMapLibreStyle } from './mapAddresses';
import { MapContext, type PressTarget } from './mapContext';
import { type QueryableMap, createMapQueries } from './mapQueries';
import { createStyleMerger } from './mergeStyles';
import type { NativeProps } from './types';
import { useMapControls } from './useMapControls';
import { useMapEvents } from './useMapEvents';
import { useMapGestures } from './useMapGestures';
import { useSecondTries } from './useSecondTries';

/** Runs once, before any map is made. */
export function startWorkers(scriptUrl: string) {
  setWorkerUrl(scriptUrl);
  prewarm();
}

export type MapSurfaceProps = NativeProps<'MapView'> & {
  ref?: Ref<QueryableMap>;
  /** Once there is something to see. */
  onFirstTile: () => void;
  /** Once all is there that the camera sees. */
  onDrawn: () => void;
};

const norwegianLabels = {
  'Map.Title': 'Kart',
  'Marker.Title': 'Sted på kartet',
  'AttributionControl.ToggleAttribution': 'Om kartet',
};
const labels: Record<string, typeof norwegianLabels> = { nb: norwegianLabels, nn: norwegianLabels };

const fill: CSSProperties = { position: 'absolute', inset: 0 };

/** The map itself. All that is large stands in this file, which is fetched when the app first shows a map. */
export function MapSurface({ ref, onFirstTile, onDrawn, children, ...props }: MapSurfaceProps) {
  const mapRef = useRef<MapLibreMap>(null!);
  const [pressTargets] = useState(() => new Set<PressTarget>());
  const [styleVersion, setStyleVersion] = useState(0);

  // The place of the map is there before the components inside it, and so is the map itself.
  const openMap = (container: HTMLDivElement | null) => {
    if (!container || mapRef.current) return;
    const map = new MapLibreMap({
      container,
      attributionControl: false,
      renderWorldCopies: false,
      validateStyle: __DEV__,
      fadeDuration: 150,
      locale: labels[document.documentElement.lang],
      transformRequest: (url) => ({ url: resolveMapAddress(url) }),
    });
    const { unsubscribe } = map.on('sourcedata', ({ source, tile }) => {
      // Without streets nobody can use what the app itself draws: its lines, points and vehicles.
      if (!tile || !('url' in source && source.url)) return;
      unsubscribe();
      onFirstTile();
    });
    map.once('idle', onDrawn);
    mapRef.current = map;
  };
  useEffect(() => {
    const map = mapRef.current;
    // The components inside the map clean up after this one, and still need it for that.
    return () => queueMicrotask(() => map.remove());
  }, []);

  useStyle(mapRef, props, () => setStyleVersion((version) => version + 1));
  useMapGestures(mapRef, props);
  useMapEvents(mapRef, pressTargets, props);
  useMapControls(mapRef, props);
  useSecondTries(mapRef);
  useImperativeHandle(ref, () => createMapQueries(mapRef.current), []);

  return (
    <>
      <div ref={openMap} style={fill} />
      <MapContext value={{ mapRef, Marker, styleVersion, pressTargets }}>{children}</MapContext>
    </>
  );
}

function useStyle(
  mapRef: { readonly current: MapLibreMap },
  { styleURL, styleJSON }: NativeProps<'MapView'>,
  onBareStyle: () => void,
) {
  const [mergeStyles] = useState(createStyleMerger);
  const isChanging = useRef(false);

  useLayoutEffect(() => {
    // A style that only changes keeps what was added to it; one that loads anew does not.
    const { unsubscribe } = mapRef.current.on('style.load', () => {
      if (!isChanging.current) onBareStyle();
    });
    return unsubscribe;
    // oxlint-disable-next-line react/exhaustive-deps
  }, [mapRef]);

  useLayoutEffect(() => {
    const next = styleJSON ? toMapLibreStyle(styleJSON) : styleURL;
    if (!next) return;
    isChanging.current = true;
    mapRef.current.setStyle(next, { transformStyle: mergeStyles, validate: __DEV__ });
    isChanging.current = false;
  }, [mapRef, styleJSON, styleURL, mergeStyles]);
}
