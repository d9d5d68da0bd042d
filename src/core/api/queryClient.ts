import { QueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { UnreadableAnswerError } from './UnreadableAnswerError';

const MAX_RETRIES = 3;

export const shouldRetry = (retryCount: number, failure: unknown) =>
  !isFinal(failure) && retryCount < MAX_RETRIES;

const isFinal = (failure: unknown) =>
  failure instanceof UnreadableAnswerError || (isAxiosError(failure) && failure.response?.status === 429);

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
