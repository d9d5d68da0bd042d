import { StoredList } from '@/core/storage/StoredList';

interface LeftToken {
  userId: string;
  tokenId: string;
}

/** What may still be on accounts that the phone has left. It would keep inspection from the phone's next token. */
export const leftTokens = new StoredList<LeftToken>('@ORV_left_travel_tokens');

/** Only the last ones: nobody comes back as the anonymous user that each login leaves. */
export const rememberLeftTokens = (userId: string, tokenIds: string[]) =>
  leftTokens.change((left) =>
    [
      ...left.filter(({ tokenId }) => !tokenIds.includes(tokenId)),
      ...tokenIds.map((tokenId) => ({ userId, tokenId })),
    ].slice(-20),
  );
