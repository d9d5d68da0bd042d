import { QueryClient, QueryClientContext, hashKey } from '@tanstack/react-query';
import { useContext, useState } from 'react';
import { queryClient } from './queryClient';

/** A query client for one part of the app. It shares the app's cache, and knows which answers that part uses. */
export function useOwnAnswers() {
  // The gallery stands outside of all state holders.
  const outerClient = useContext(QueryClientContext) ?? queryClient;
  const [ownAnswers] = useState(() => followAnswers(outerClient));
  return ownAnswers;
}

function followAnswers(outerClient: QueryClient) {
  const used = new Set<string>();
  const { queries, ...otherOptions } = outerClient.getDefaultOptions();
  const createHash = queries?.queryKeyHashFn ?? hashKey;
  const client = new QueryClient({
    queryCache: outerClient.getQueryCache(),
    mutationCache: outerClient.getMutationCache(),
    defaultOptions: {
      ...otherOptions,
      queries: {
        ...queries,
        // Runs for each answer that a component uses.
        queryKeyHashFn(key) {
          const hash = createHash(key);
          used.add(hash);
          return hash;
        },
      },
    },
  });
  /** Other parts of the app that show these answers fetch them again, too. */
  const forgetAnswers = () => void client.resetQueries({ predicate: ({ queryHash }) => used.has(queryHash) });
  return { client, forgetAnswers };
}
