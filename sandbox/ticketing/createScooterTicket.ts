/*
 * Turns a scooter booking into a fare contract for one traveller without a user profile, bought by
 * its owner.
 */
import { productIds } from '../data/configuration/productIds';
import type { Booking } from '../operator-api/scooterRides';
import { createFareContract } from './createFareContract';

/** What a scooter trip becomes once it has ended. */
export function createScooterTicket(accountId: string, booking: Booking) {
  const { bookingId, orderId, departureTime, arrivalTime, pricing } = booking;
  // A booking without an arrival ends when it departed.
  const ended = arrivalTime ?? departureTime;
  // The contract part is spread last, so its undefined qrCode replaces the generated one.
  return createFareContract({
    created: ended,
    owner: accountId,
    orderId,
    price: pricing.finalAmount ?? pricing.currentAmount,
    productId: productIds.scooter,
    travellers: [undefined],
    starts: departureTime,
    ends: ended,
    contract: { bookingId, qrCode: undefined },
  });
}
