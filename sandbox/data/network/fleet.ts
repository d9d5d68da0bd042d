import { distance, offset, type Position } from '../geography/region';
import { allTowns, houses, towns } from '../geography/towns';
import { randomOf } from '../timetable/random';
import { type VehicleType, vehicleTypes } from './sharedMobility';

export type SharedVehicle = {
  id: string;
  type: VehicleType;
  position: Position;
  /** In percent. */
  charge: number;
};
type Home = { id: string; type: VehicleType; addresses: Position[] };

const VEHICLES_IN_CITY = 400;
const VEHICLES_PER_TOWN = 35;
const { bookedScooter, linkedScooter, electricBicycle, bicycle } = vehicleTypes;
const MIX = [bicycle, bookedScooter, linkedScooter, electricBicycle, bookedScooter, linkedScooter];

const HOURS_BETWEEN_RIDES = 5;
const RIDE_MINUTES = 8;
const RIDES_PER_CHARGE = 6;
/** With less nobody may begin a ride, in percent. */
export const LOWEST_CHARGE = 10;

const addressesIn = new Map(
  allTowns.map((town) => [
    town,
    houses.filter(({ street }) => street.town === town).map(({ position }) => position),
  ]),
);

const createHomes = (sizeInCity: number): Home[] =>
  allTowns.flatMap((town) =>
    Array.from({ length: town === towns.Storhamn ? sizeInCity : VEHICLES_PER_TOWN }, (_, i) => ({
      id: `ORV:Vehicle:${town.postalCode}${i}`,
      type: MIX[i % MIX.length]!,
      addresses: addressesIn.get(town)!,
    })),
  );

/**
 * Where a vehicle stands at a time in minutes. Every five hours somebody rides it to another address, and at last its
 * battery is changed. All of it happens from five past until two minutes to an hour: at a full hour tests can rely on it.
 */
function locate({ id, type, addresses }: Home, time: number): SharedVehicle | undefined {
  const hour = Math.floor(time / 60) + Math.floor(randomOf(`${id} turn`) * HOURS_BETWEEN_RIDES);
  const sinceStart = (time % 60) - 5 - 45 * randomOf(`${id} start`);
  const isRideHour = hour % HOURS_BETWEEN_RIDES === 0;
  if (isRideHour && sinceStart >= 0 && sinceStart < RIDE_MINUTES) return undefined;

  const rides = Math.floor(hour / HOURS_BETWEEN_RIDES) - (isRideHour && sinceStart < 0 ? 1 : 0);
  const address = addresses[Math.floor(randomOf(`${id} ${rides}`) * addresses.length)]!;
  const ridesSinceCharge =
    (rides + Math.floor(randomOf(`${id} charge`) * RIDES_PER_CHARGE)) % RIDES_PER_CHARGE;
  return {
    id,
    type,
    position: offset(address, 15 * randomOf(`${id} east`), 15),
    charge: 98 - 18 * ridesSinceCharge - Math.floor(4 * randomOf(`${id} ${rides} wear`)),
  };
}

/** The scooters and bicycles that stand in the streets. */
export class Fleet {
  readonly #now: () => Date;
  #homes: Home[] = [];
  #rented = new Map<string, SharedVehicle>();
  #standing: SharedVehicle[] = [];
  #minute?: number;

  constructor(now: () => Date) {
    this.#now = now;
    this.reset();
  }

  reset() {
    this.#rented.clear();
    this.fillCity(VEHICLES_IN_CITY);
  }

  /** Sets how many vehicles stand in the largest town. */
  fillCity(size: number) {
    this.#homes = createHomes(size);
    this.#minute = undefined;
  }

  /** The same list until one of them has moved. */
  list() {
    const minute = Math.floor(this.#now().getTime() / 60_000);
    if (minute !== this.#minute) {
      this.#standing = this.#homes.flatMap((home) =>
        this.#rented.has(home.id) ? [] : (locate(home, minute) ?? []),
      );
      this.#minute = minute;
    }
    return this.#standing;
  }

  /** Also finds a vehicle that the app has rented. */
  find = (id: string) => this.#rented.get(id) ?? this.list().find((vehicle) => vehicle.id === id);

  /** The one that the app can rent nearest to the middle of the largest town. */
  findFreeScooter() {
    const toCentre = ({ position }: SharedVehicle) => distance(position, towns.Storhamn.centre);
    return this.list()
      .filter(({ type, charge }) => type === bookedScooter && charge >= LOWEST_CHARGE)
      .reduce((nearest, other) => (toCentre(other) < toCentre(nearest) ? other : nearest));
  }

  isRented = (id: string) => this.#rented.has(id);

  rent(vehicle: SharedVehicle) {
    this.#rented.set(vehicle.id, vehicle);
    this.#minute = undefined;
  }

  giveBack({ id }: SharedVehicle) {
    this.#rented.delete(id);
    this.#minute = undefined;
  }
}
