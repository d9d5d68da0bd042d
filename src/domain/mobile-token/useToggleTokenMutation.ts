import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { randomUuid } from '@/platform/randomUuid';
import { useMobileTokenContext } from './MobileTokenContext';
import { GET_TOKEN_TOGGLE_DETAILS_QUERY_KEY, MOBILE_TOKEN_QUERY_KEY, getRemoteTokensKey } from './queryKeys';
import { readTokensAgain } from './readTokensAgain';
import { tokenService } from './tokenService';

interface Toggle {
  tokenId: string;
  bypassRestrictions: boolean;
}

const mutationKey = ['toggleToken'];

/** Moves inspection to another phone or card. The moves are counted, so a double press makes only one. */
export function useToggleTokenMutation() {
  const queryClient = useQueryClient();
  const { userId } = useAuthContext();
  const { nativeToken, secureContainer } = useMobileTokenContext();
  const queryKey = getRemoteTokensKey(userId, nativeToken?.tokenId, secureContainer);
  const mutation = useMutation({
    mutationKey,
    mutationFn: ({ tokenId, bypassRestrictions }: Toggle) =>
      tokenService.toggle(tokenId, randomUuid(), bypassRestrictions),
    async onSuccess(tokens) {
      // A list that was asked for before would undo the move.
      await queryClient.cancelQueries({ queryKey });
      queryClient.setQueryData(queryKey, tokens);
      void queryClient.invalidateQueries({
        queryKey: [MOBILE_TOKEN_QUERY_KEY, GET_TOKEN_TOGGLE_DETAILS_QUERY_KEY],
      });
    },
    onError: () => void readTokensAgain(queryClient),
  });
  const mutate: typeof mutation.mutate = (toggle, options) => {
    if (queryClient.isMutating({ mutationKey }) === 0) mutation.mutate(toggle, options);
  };
  return { ...mutation, mutate };
}
