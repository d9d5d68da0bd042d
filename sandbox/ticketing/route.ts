import { distance } from '../data/geography/region';
import { stopPlaces } from '../data/network/network';
import { countZones } from '../data/queries/zones';

/** Where a ticket is valid: in all of the region, unless given. */
export interface Reach {
  zones?: string[];
  harbours?: { from: string; to: string };
}

/** What the price and the length of a ticket depend on. */
export interface Route {
  zones: number;
  kilometresByBoat: number;
}

const findPosition = (id?: string) => stopPlaces.find((stopPlace) => stopPlace.id === id)?.position;

export function toRoute({ zones, harbours }: Reach): Route {
  const from = findPosition(harbours?.from);
  const to = findPosition(harbours?.to);
  return {
    zones: zones ? countZones(zones[0]!, zones.at(-1)!) : 1,
    kilometresByBoat: from && to ? distance(from, to) / 1000 : 0,
  };
}
