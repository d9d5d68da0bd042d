import type { QueryClient } from '@tanstack/react-query';
import type { Token } from '@/platform/mobile-token/types';
import { randomUuid } from '@/platform/randomUuid';
import { mobileTokenClient, runInTokenQueue } from './mobileTokenClient';
import { getRemoteTokensKey } from './queryKeys';
import { renewToken } from './renewToken';
import type { ListedToken } from './schemas';
import { tokenService } from './tokenService';

interface TokensInUse {
  queryClient: QueryClient;
  userId?: string;
  nativeToken?: Token;
  secureContainer?: string;
}

/** What a developer can do to the tokens by hand. */
export const createTokenDebugTools = ({
  queryClient,
  userId,
  nativeToken,
  secureContainer,
}: TokensInUse) => ({
  /** The app goes by the new token once it loads anew. */
  createToken: () => runInTokenQueue(() => mobileTokenClient.create(randomUuid())),
  async renewToken() {
    if (!nativeToken) return;
    const inUse = { queryClient, userId, token: nativeToken, traceId: randomUuid() };
    await renewToken(inUse, { errorGroupHash: 'token' });
  },
  async removeRemoteToken(tokenId: string) {
    if (!(await tokenService.removeToken(tokenId, randomUuid()))) return;
    queryClient.setQueryData<ListedToken[]>(
      getRemoteTokensKey(userId, nativeToken?.tokenId, secureContainer),
      (tokens) => tokens?.filter(({ id }) => id !== tokenId),
    );
  },
});
