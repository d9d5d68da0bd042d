import { useEffect, useState } from 'react';
import { getServiceJourneyMapLegs } from './serviceJourneyApi';
import type { ServiceJourneyMapInfo } from './serviceJourneyTypes';

/** The route of a ride, once it is known. The last one stays until the next has come. */
export function useMapData(serviceJourneyId?: string, fromQuayId?: string, toQuayId?: string) {
  const [mapData, setMapData] = useState<ServiceJourneyMapInfo>();

  useEffect(() => {
    if (!serviceJourneyId || !fromQuayId) return;
    let isCurrent = true;
    getServiceJourneyMapLegs(serviceJourneyId, fromQuayId, toQuayId).then(
      (newMapData) => isCurrent && setMapData(newMapData),
      // Without a route there is no button for the map.
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [serviceJourneyId, fromQuayId, toQuayId]);

  return mapData;
}
