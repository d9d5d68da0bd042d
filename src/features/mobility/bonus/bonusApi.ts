import { z } from 'zod';
import { hasStatus } from '@/core/api/httpErrors';
import { readAnswer } from '@/core/api/readAnswer';
import { get } from '@/core/api/requests';

const Balance = z.object({ balance: z.coerce.number() });

export async function getBonusBalance(isPhoneUser: boolean, signal?: AbortSignal) {
  if (!isPhoneUser) return 0;
  const answer = await get('/bonus/v1/balance', {
    authWithIdToken: true,
    skipErrorLogging: (failure) => hasStatus(failure, 404),
    signal,
  });
  return readAnswer(Balance, answer).balance;
}
