import { StoredList } from '@/core/storage/StoredList';
import { removeToken } from './wipeToken';

interface LeftToken {
  userId: string;
  tokenId: string;
}

/** What log-outs could not remove from the accounts. It would keep inspection from the phone's next token. */
const leftTokens = new StoredList<LeftToken>('@ORV_left_travel_tokens');

export const rememberLeftTokens = (userId: string, tokenIds: string[]) =>
  leftTokens.change((left) => [...left, ...tokenIds.map((tokenId) => ({ userId, tokenId }))]);

/** Another failure holds nobody up: the token stays remembered. */
export async function removeLeftTokens(userId: string, traceId: string) {
  for (const { tokenId, ...owner } of await leftTokens.read()) {
    if (owner.userId !== userId) continue;
    await removeToken(tokenId, traceId).then(
      () => leftTokens.change((left) => left.filter((one) => one.tokenId !== tokenId)),
      () => undefined,
    );
  }
}
