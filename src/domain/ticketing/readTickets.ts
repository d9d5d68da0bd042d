import { readIfFits } from '@/core/api/readAnswer';
import { isDefined } from '@/core/utils/isDefined';
import { FareContractType, OrderedType } from './schemas';
import type { FareContract } from './types';

export interface Tickets {
  /** The newest first. */
  fareContracts: FareContract[];
  /** Also those of tickets that the app can't read: they are no longer purchases under way. */
  orderIds: string[];
  /** Some could not be read: a ticket that is missing may still be there. */
  isPartial?: boolean;
}

/** Nothing, and a report, when the record of a ticket doesn't fit. */
export const readFareContract = (record: unknown): FareContract | undefined =>
  readIfFits(FareContractType, record);

export const readOrderIds = (records: unknown[]) =>
  records.map((record) => readIfFits(OrderedType, record)?.orderId).filter(isDefined);

export function readTickets(records: unknown[]): Tickets {
  const fareContracts = records.map(readFareContract).filter(isDefined);
  return {
    fareContracts: toNewestFirst(fareContracts),
    orderIds: readOrderIds(records),
    isPartial: fareContracts.length < records.length,
  };
}

export const toNewestFirst = (fareContracts: FareContract[]) =>
  [...fareContracts].sort((a, b) => b.created.getTime() - a.created.getTime());
