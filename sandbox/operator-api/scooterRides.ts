import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { ShmoBookingState } from '../../src/domain/mobility/enums';
import { inThreeLanguages } from '../data/configuration/inThreeLanguages';
import { createUserId, toAccountId } from '../data/customers';
import { type Fleet, LOWEST_CHARGE, type SharedVehicle } from '../data/network/fleet';
import { vehicleTypes } from '../data/network/sharedMobility';
import type { LanguageText } from '../data/records';
import { PhoneNumber, withKeys } from '../readWish';

type Ride = {
  bookingId: string;
  accountId: string;
  state: ShmoBookingState;
  vehicle: SharedVehicle;
  startedAt: Date;
  endedAt?: Date;
};
/** A ride that somebody is put on, or the new state of the one they are on. */
export const RideChange = withKeys({
  phoneNumber: PhoneNumber,
  state: z.enum(['NOT_STARTED', 'IN_USE', 'PAUSED', 'FINISHING', 'FINISHED', 'CANCELLED']),
  minutes: z.number().optional(),
});
type RideChange = z.infer<typeof RideChange>;

export class Refusal extends Error {
  constructor(readonly texts: LanguageText[]) {
    super(texts[0]!.value);
  }
}

const refuse = (...texts: Parameters<typeof inThreeLanguages>): never => {
  throw new Refusal(inThreeLanguages(...texts));
};

const isOver = ({ state }: Ride) => state === 'FINISHED' || state === 'CANCELLED';

export type Booking = ReturnType<ScooterRides['toBooking']>;

/** The scooter rides that were booked in the app. */
export class ScooterRides {
  #rides: Ride[] = [];
  readonly #now: () => Date;
  readonly #fleet: Fleet;
  readonly #onFinished: (accountId: string, booking: Booking) => void;

  constructor(now: () => Date, fleet: Fleet, onFinished: (accountId: string, booking: Booking) => void) {
    this.#now = now;
    this.#fleet = fleet;
    this.#onFinished = onFinished;
  }

  reset() {
    this.#rides = [];
  }

  list = () => this.#rides.map(this.toBooking);

  findActive = (accountId: string) =>
    this.#rides.find((ride) => ride.accountId === accountId && !isOver(ride));

  find = (accountId: string, bookingId: string) =>
    this.#rides.find((ride) => ride.accountId === accountId && ride.bookingId === bookingId);

  start(accountId: string, vehicleId: string) {
    if (this.findActive(accountId)) {
      refuse('Du har alt en tur i gang.', 'Du har alt ein tur i gang.', 'You are already on a trip.');
    }
    const vehicle = this.#fleet.find(vehicleId);
    if (vehicle?.type !== vehicleTypes.bookedScooter || this.#fleet.isRented(vehicleId)) {
      return refuse(
        'Noen andre kom deg i forkjøpet.',
        'Nokon andre kom deg i forkjøpet.',
        'Somebody else was faster.',
      );
    }
    if (vehicle.charge < LOWEST_CHARGE) {
      refuse(
        'Sparkesykkelen har for lite strøm.',
        'Sparkesykkelen har for lite straum.',
        'The scooter is low on battery.',
      );
    }
    return this.#add({ accountId, vehicle, startedAt: this.#now(), state: 'IN_USE' });
  }

  startFinishing(ride: Ride) {
    if (!isOver(ride)) ride.state = 'FINISHING';
  }

  finish(ride: Ride, photo?: string) {
    if (isOver(ride)) return;
    if (ride.state !== 'FINISHING' || !photo) {
      refuse(
        'Ta et bilde av sparkesykkelen først.',
        'Ta eit bilete av sparkesykkelen først.',
        'Take a photo of the scooter first.',
      );
    }
    this.#end(ride, 'FINISHED');
  }

  /** What people and tests do through the control door. */
  change({ phoneNumber, state, minutes = 0 }: RideChange) {
    const accountId = toAccountId(createUserId(phoneNumber));
    const ride = this.findActive(accountId) ?? this.#add(this.#findScooter(accountId, minutes));
    if (state === 'FINISHED' || state === 'CANCELLED') this.#end(ride, state);
    else ride.state = state;
    return this.toBooking(ride);
  }

  readonly toBooking = (ride: Ride) => {
    const { bookingId, state, vehicle, startedAt, endedAt } = ride;
    const { type } = vehicle;
    const minutes = Math.round(((endedAt ?? this.#now()).getTime() - startedAt.getTime()) / 60_000);
    const amount = type.pricingPlan.price + minutes * (type.pricingPlan.perMinPricing?.[0]?.rate ?? 0);
    return {
      bookingId,
      state,
      orderId: `ORV${bookingId.slice(0, 8).toUpperCase()}`,
      pricingPlan: { currency: 'NOK', ...type.pricingPlan },
      departureTime: startedAt,
      arrivalTime: endedAt ?? null,
      pricing: { currentAmount: amount, finalAmount: endedAt ? amount : null },
      asset: this.toAsset(vehicle),
      comment: null,
    };
  };

  readonly toAsset = ({ id, type, charge }: SharedVehicle) => ({
    id,
    operator: { id: type.operator.id, name: type.operator.name },
    stateOfCharge: charge,
    currentRangeKm: Math.round((charge / 100) * type.rangeKm),
    formFactor: type.formFactor,
  });

  #findScooter(accountId: string, minutes: number) {
    const startedAt = new Date(this.#now().getTime() - minutes * 60_000);
    return { accountId, vehicle: this.#fleet.findFreeScooter(), startedAt, state: 'IN_USE' as const };
  }

  #add(begun: Omit<Ride, 'bookingId'>) {
    const ride = { bookingId: randomUUID(), ...begun };
    this.#rides.push(ride);
    this.#fleet.rent(ride.vehicle);
    return ride;
  }

  #end(ride: Ride, state: ShmoBookingState) {
    Object.assign(ride, { state, endedAt: this.#now() });
    this.#fleet.giveBack(ride.vehicle);
    if (state === 'FINISHED') this.#onFinished(ride.accountId, this.toBooking(ride));
  }
}
