import { useQueryClient } from '@tanstack/react-query';
import { useSingleMutation } from '@/core/api/useSingleMutation';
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

/** Moves inspection to another phone or card. The moves are counted. */
export function useToggleTokenMutation() {
  const queryClient = useQueryClient();
  const { userId } = useAuthContext();
  const { nativeToken, secureContainer } = useMobileTokenContext();
  const queryKey = getRemoteTokensKey(userId, nativeToken?.tokenId, secureContainer);
  return useSingleMutation({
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
}
