import { useServerTimeReading } from '@/core/time/TimeContext';
import { getAccesses } from './accesses';
import { getShownPeriod, getValidityStatus } from './fareContractInfo';
import { useIsSentToOthers } from './ownership';
import type { FareContract } from './types';

/** What a ticket shows at the server's time. Draws again only when its validity changes. */
export function useFareContractInfo(fareContract: FareContract) {
  const isSentToOthers = useIsSentToOthers()(fareContract);
  const validityStatus = useServerTimeReading((now) => getValidityStatus(now, fareContract, isSentToOthers));
  return { validityStatus, ...getShownPeriod(fareContract), ...getAccesses(fareContract) };
}
