import type { QueryClient } from '@tanstack/react-query';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { LIST_REMOTE_TOKENS_QUERY_KEY, MOBILE_TOKEN_QUERY_KEY } from './queryKeys';

const READ_AFTER_SECONDS = [0, 5, 15, 45];
const queryKey = [MOBILE_TOKEN_QUERY_KEY, LIST_REMOTE_TOKENS_QUERY_KEY];

/** Comes after a change that has failed: perhaps only its answer was lost, or it is still to be done. */
export async function readTokensAgain(queryClient: QueryClient) {
  // A list that was asked for before the change says nothing of it.
  await queryClient.cancelQueries({ queryKey });
  for (const seconds of READ_AFTER_SECONDS) {
    setTimeout(() => void queryClient.invalidateQueries({ queryKey }), seconds * ONE_SECOND_MS);
  }
}
