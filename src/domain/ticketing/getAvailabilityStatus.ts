import { getAccesses } from './accesses';
import { type AvailabilityStatus, type FareContract, FareContractState, type UsedAccess } from './types';

const of = (
  availability: AvailabilityStatus['availability'],
  status: AvailabilityStatus['status'],
): AvailabilityStatus => ({ availability, status });

/** Whether a ticket can be used now or later, or is a thing of the past. */
export function getAvailabilityStatus(fareContract: FareContract, now: number): AvailabilityStatus {
  const { state, travelRights } = fareContract;
  if (state === FareContractState.Refunded) return of('historical', 'refunded');
  if (state === FareContractState.Cancelled) return of('historical', 'cancelled');
  if (state === FareContractState.Unspecified) return of('invalid', 'unspecified');
  if (travelRights.length === 0) return of('invalid', 'invalid');

  const isRunning = ({ startDateTime, endDateTime }: UsedAccess) =>
    startDateTime.getTime() < now && endDateTime.getTime() > now;
  const accesses = getAccesses(fareContract);
  // The last journey of a carnet goes on after all are used.
  if ((accesses?.usedAccesses ?? travelRights).some(isRunning)) return of('available', 'valid');
  if (accesses && accesses.numberOfUsedAccesses >= accesses.maximumNumberOfAccesses) {
    return of('historical', 'empty');
  }
  const hasEnded = travelRights.every(({ endDateTime }) => endDateTime.getTime() < now);
  return hasEnded ? of('historical', 'expired') : of('available', 'upcoming');
}
