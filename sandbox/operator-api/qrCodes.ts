import type { Fleet } from '../data/network/fleet';
import { bikeStations, carStations } from '../data/network/sharedMobility';

/** For whoever tries the app: it stands on a scooter that is free. */
const FREE_SCOOTER = 'scooter';

/** Finds what a printed code stands on: its text ends with the id, such as `https://kystspark.example/ORV:Vehicle:68101`. */
export function readQrCode(fleet: Fleet, text: string) {
  const id = decodeURIComponent(text).split('/').at(-1)!;
  const vehicle = id === FREE_SCOOTER ? fleet.findFreeScooter() : fleet.find(id);
  const station = [...bikeStations, ...carStations].find((station) => station.id === id);
  return { vehicle, station, systemId: vehicle?.type.operator.id ?? station?.systemId };
}
