import { QueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';

const MAX_RETRIES = 3;

/** All server data that screens fetch. It is emptied whenever the user changes. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: (retryCount, failure) =>
        !(isAxiosError(failure) && failure.response?.status === 429) && retryCount < MAX_RETRIES,
      refetchOnWindowFocus: false,
      // A phone doesn't say whether it is connected: try, and fail, everywhere alike.
      networkMode: 'always',
    },
    mutations: { networkMode: 'always' },
  },
});
