import type { TariffZone } from '@/core/configuration/types';
import type { SearchLocation } from '@/core/location/types';

export interface Venue {
  location: SearchLocation;
  tariffZone: TariffZone;
}

/** The places that lie in one of the zones, which are in the operator's order of preference. */
export const findVenues = (locations: SearchLocation[], tariffZones: TariffZone[]): Venue[] =>
  locations.flatMap((location) => {
    const tariffZone = tariffZones.find(({ id }) => location.tariff_zones?.includes(id));
    return tariffZone ? [{ location, tariffZone }] : [];
  });
