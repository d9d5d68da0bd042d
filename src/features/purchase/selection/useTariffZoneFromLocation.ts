import { isInZone } from '@/core/configuration/isInZone';
import type { TariffZone } from '@/core/configuration/types';
import { useGeolocationContext } from '@/features/location/GeolocationContext';

/** The one among the zones that the traveller is in. */
export function useTariffZoneFromLocation(tariffZones: TariffZone[]) {
  const coordinates = useGeolocationContext().location?.coordinates;
  return coordinates && tariffZones.find((zone) => isInZone(coordinates, zone));
}
