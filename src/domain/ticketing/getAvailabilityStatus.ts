import { type FareContract, FareContractState } from './types';

export interface AvailabilityStatus {
  availability: 'available' | 'historical' | 'invalid';
  status: 'valid' | 'upcoming' | 'expired' | 'empty' | 'refunded' | 'cancelled' | 'unspecified' | 'invalid';
}

const of = (
  availability: AvailabilityStatus['availability'],
  status: AvailabilityStatus['status'],
): AvailabilityStatus => ({ availability, status });

const sum = (counts: (number | undefined)[]) => counts.reduce<number>((total, count = 0) => total + count, 0);

/** Whether a ticket can be used now or later, or is a thing of the past. */
export function getAvailabilityStatus(
  { state, travelRights }: FareContract,
  now: number,
): AvailabilityStatus {
  if (state === FareContractState.Refunded) return of('historical', 'refunded');
  if (state === FareContractState.Cancelled) return of('historical', 'cancelled');
  if (state === FareContractState.Unspecified) return of('invalid', 'unspecified');
  if (travelRights.length === 0) return of('invalid', 'invalid');

  const isRunning = ({ startDateTime, endDateTime }: { startDateTime: Date; endDateTime: Date }) =>
    startDateTime.getTime() < now && endDateTime.getTime() > now;
  const hasEnded = travelRights.every(({ endDateTime }) => endDateTime.getTime() < now);
  const isCarnet = travelRights.some(({ maximumNumberOfAccesses }) => maximumNumberOfAccesses !== undefined);

  if (!isCarnet) {
    if (hasEnded) return of('historical', 'expired');
    return of('available', travelRights.some(isRunning) ? 'valid' : 'upcoming');
  }
  const usedAccesses = travelRights.flatMap((right) => right.usedAccesses ?? []);
  if (usedAccesses.some(isRunning)) return of('available', 'valid');
  const used = sum(travelRights.map((right) => right.numberOfUsedAccesses));
  if (used >= sum(travelRights.map((right) => right.maximumNumberOfAccesses))) {
    return of('historical', 'empty');
  }
  return hasEnded ? of('historical', 'expired') : of('available', 'upcoming');
}
