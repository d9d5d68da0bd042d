import type { AJAXError, ErrorEvent, Map as MapLibreMap, VectorTileSource } from 'maplibre-gl';
import { type RefObject, useEffect } from 'react';

const PAUSE_MS = 5000;

type MapError = ErrorEvent & {
  /** Missing for the images of the pins. */
  sourceId?: string;
  /** Missing for what a source says of its tiles. */
  tile?: { tileID: { canonical: { x: number; y: number; z: number } } };
};

/** Asks again for what got lost on the way: MapLibre itself would leave the map empty once the phone is back online. */
export function useSecondTries(mapRef: RefObject<MapLibreMap>) {
  useEffect(() => {
    const map = mapRef.current;
    const timers = new Set<ReturnType<typeof setTimeout>>();

    const { unsubscribe } = map.on('error', (event) => {
      const { error, sourceId, tile } = event as MapError;
      if (!isLost(error)) return console.error(error);
      const timer = setTimeout(() => {
        timers.delete(timer);
        if (!sourceId) map.setSprite(map.getStyle().sprite as string);
        else if (!tile) void map.getSource<VectorTileSource>(sourceId)?.load(true);
        else if (map.getSource(sourceId)) map.refreshTiles(sourceId, [tile.tileID.canonical]);
      }, PAUSE_MS);
      timers.add(timer);
    });
    return () => {
      unsubscribe();
      timers.forEach(clearTimeout);
    };
  }, [mapRef]);
}

/** Without an answer the status is 0. */
function isLost(error: Partial<AJAXError>) {
  return error.status === 0 || (error.status !== undefined && error.status >= 500);
}
