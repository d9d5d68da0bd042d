import { useMemo } from 'react';
import { useTileUrlTemplate } from './useTileUrlTemplate';

export const VEHICLES_AND_STATIONS_SOURCE_ID = 'vehicles-clustered-and-stations-source';
const LAYERS = ['vehicles_clustered', 'stations'];

/** The source of shared vehicles and their stations, as the map's style names it. */
export function useVehiclesAndStationsVectorSource() {
  const template = useTileUrlTemplate(LAYERS);
  // The style text is made anew with each new source, and the map then loads again.
  return useMemo(
    () => ({
      id: VEHICLES_AND_STATIONS_SOURCE_ID,
      source: {
        type: 'vector' as const,
        tiles: [template ?? ''],
        minzoom: 14,
        maxzoom: 19,
        volatile: true,
      },
    }),
    [template],
  );
}
