import { getAccesses, getLastUsedAccess } from './accesses';
import { getPaymentState } from './getPaymentState';
import { getRelativeValidity } from './getRelativeValidity';
import {
  type FareContract,
  FareContractState,
  type Reservation,
  type ReservationStatus,
  type ValidityStatus,
} from './types';

/** What a ticket shows at a time. `useIsSentToOthers` tells whether the traveller gave it away. */
export function getValidityStatus(
  now: number,
  fareContract: FareContract,
  isSentToOthers = false,
): ValidityStatus {
  if (fareContract.state === FareContractState.Refunded) return 'refunded';
  if (fareContract.state === FareContractState.Cancelled) return 'cancelled';
  if (isSentToOthers) return 'sent';
  const accesses = getAccesses(fareContract);
  if (accesses) return getLastUsedAccess(now, accesses.usedAccesses).status;
  const { validFrom, validTo } = getShownPeriod(fareContract);
  return getRelativeValidity(now, validFrom, validTo);
}

/** The journey that a carnet was last used for, or else all of the first traveller's time. In milliseconds. */
export function getShownPeriod(fareContract: FareContract) {
  const period = getAccesses(fareContract)?.usedAccesses.at(-1) ?? fareContract.travelRights[0]!;
  return { validFrom: period.startDateTime.getTime(), validTo: period.endDateTime.getTime() };
}

/** Whether the ticket stands for a trip with a shared scooter. */
export const hasShmoBookingId = (fareContract?: FareContract) => !!fareContract?.bookingId;

export function getReservationStatus(reservation: Reservation): ReservationStatus {
  const state = getPaymentState(reservation);
  if (state === 'paid') return 'approved';
  return state === 'refused' ? 'rejected' : 'reserving';
}
