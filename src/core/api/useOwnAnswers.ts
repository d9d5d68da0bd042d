import { QueryClient, QueryClientContext, hashKey } from '@tanstack/react-query';
import { useContext, useState } from 'react';
import { queryClient } from './queryClient';

/** A client for one part of the app. It shares all answers with the others, and knows which ones that part uses. */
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
        // Each use of an answer begins here.
        queryKeyHashFn(key) {
          const hash = createHash(key);
          used.add(hash);
          return hash;
        },
      },
    },
  });
  /** Whoever else shows them asks anew. */
  const forgetAnswers = () => void client.resetQueries({ predicate: ({ queryHash }) => used.has(queryHash) });
  return { client, forgetAnswers };
}
