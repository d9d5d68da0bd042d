import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';

/** A larger carnet has no footer. */
const MAX_ACCESSES_FOR_CARNET_FOOTER = 50;

/** What `CarnetFooter` needs to know; nothing for a ticket that has none. */
export function useCarnetFooter(fareContract: FareContract) {
  const {
    validityStatus,
    maximumNumberOfAccesses = Infinity,
    numberOfUsedAccesses = 0,
  } = useFareContractInfo(fareContract);
  if (maximumNumberOfAccesses > MAX_ACCESSES_FOR_CARNET_FOOTER) return;
  return { active: validityStatus === 'valid', maximumNumberOfAccesses, numberOfUsedAccesses };
}
