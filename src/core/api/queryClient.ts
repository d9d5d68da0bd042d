import { QueryClient } from '@tanstack/react-query';
import { hasStatus } from './httpErrors';
import { UnreadableAnswerError } from './UnreadableAnswerError';

const MAX_RETRIES = 3;

export const shouldRetry = (retryCount: number, failure: unknown) =>
  !isFinal(failure) && retryCount < MAX_RETRIES;

const isFinal = (failure: unknown) => failure instanceof UnreadableAnswerError || hasStatus(failure, 429);

/** All server data that screens fetch. It is emptied whenever the user changes. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: shouldRetry,
      refetchOnWindowFocus: false,
      // A phone doesn't say whether it is connected: try, and fail, everywhere alike.
      networkMode: 'always',
    },
    mutations: { networkMode: 'always' },
  },
});
