import { getHttpErrorMetadata } from '@/core/api/httpErrors';
import { get } from '@/core/api/requests';

/** Not a number when the operator's answer isn't one. */
export async function getBonusBalance(isPhoneUser: boolean, signal?: AbortSignal) {
  if (!isPhoneUser) return 0;
  const { balance } = await get<{ balance?: unknown }>('/bonus/v1/balance', {
    authWithIdToken: true,
    skipErrorLogging: (failure) => getHttpErrorMetadata(failure).responseStatus === 404,
    signal,
  });
  return Number(balance);
}
