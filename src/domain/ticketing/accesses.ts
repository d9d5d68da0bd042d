import { getRelativeValidity } from './getRelativeValidity';
import type { FareContract, TravelRight, UsedAccess } from './types';

// A carnet is a ticket for several journeys, each of which is an access that is used up.

export const hasTravelRightAccesses = (travelRights: TravelRight[]) =>
  travelRights.some(({ maximumNumberOfAccesses }) => maximumNumberOfAccesses !== undefined);

export const hasAccesses = ({ travelRights }: FareContract) => hasTravelRightAccesses(travelRights);

const sum = (counts: (number | undefined)[]) => counts.reduce<number>((total, count = 0) => total + count, 0);

/** Those of all its travellers together, the earliest first; nothing when the ticket is no carnet. */
export function getAccesses({ travelRights }: FareContract) {
  if (!hasTravelRightAccesses(travelRights)) return;
  return {
    usedAccesses: travelRights
      .flatMap(({ usedAccesses = [] }) => usedAccesses)
      .sort((a, b) => +a.startDateTime - +b.startDateTime),
    maximumNumberOfAccesses: sum(travelRights.map((right) => right.maximumNumberOfAccesses)),
    numberOfUsedAccesses: sum(travelRights.map((right) => right.numberOfUsedAccesses)),
  };
}

/** Between two journeys a carnet is "inactive". */
export function getLastUsedAccess(now: number, usedAccesses: UsedAccess[]) {
  const last = usedAccesses.at(-1);
  if (!last) return { status: 'inactive' as const };
  const [validFrom, validTo] = [last.startDateTime.getTime(), last.endDateTime.getTime()];
  const validity = getRelativeValidity(now, validFrom, validTo);
  return { status: validity === 'expired' ? ('inactive' as const) : validity, validFrom, validTo };
}
