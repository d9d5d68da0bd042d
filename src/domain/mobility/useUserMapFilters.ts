import { useMemo } from 'react';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { storage } from '@/core/storage/storage';
import { parseMapFilter } from './parseMapFilter';
import type { MapFilter } from './types';

const STORAGE_KEY = '@ORV_user_map_filters';

/** The vehicles that the traveller wants to see on the map, as kept on the phone. */
export function useUserMapFilters() {
  const { default_map_filter } = useRemoteConfigContext();
  // Screens read the filter anew when the operator's own changes.
  return useMemo(
    () => ({
      getMapFilter: async () => parseMapFilter((await storage.get(STORAGE_KEY)) || default_map_filter),
      setMapFilter: (filter: MapFilter) => storage.set(STORAGE_KEY, JSON.stringify(filter)),
    }),
    [default_map_filter],
  );
}
