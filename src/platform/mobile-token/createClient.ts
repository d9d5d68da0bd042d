import { readDeviceDetails } from './deviceDetails';
import { hmac } from './hmac';
import { RemoteTokenStateError, TokenEncodingInvalidError } from './tokenErrors';
import type {
  ActiveTokenDetails,
  MobileTokenClient,
  PendingTokenDetails,
  Token,
  TokenClientSurroundings,
} from './types';

type HeldToken = ActiveTokenDetails & { key: string };

/** What one user has on this phone. */
interface Held {
  userId?: string;
  token?: HeldToken;
  /** Asked for, and perhaps active by now: the answer may have been lost. With a token it is to take its place. */
  pending?: PendingTokenDetails;
}

export function createClient({
  tokenService,
  store,
  getUserId,
  getTime,
}: TokenClientSurroundings): MobileTokenClient {
  // Also counts when the phone can't store it.
  let known: Held | undefined;
  /** What the store had when the app last looked. */
  let found: string | undefined;
  /** Since when the pending token may be active. Each start counts anew: the phone's clock may have been set. */
  let pendingSince = 0;

  function take(text?: string) {
    found = text;
    pendingSince = Date.now();
    return (known = parse(text));
  }

  async function read() {
    if (known) return known;
    const { isRead, value } = await store.read();
    if (!isRead) throw new Error('The travel token could not be read');
    return known ?? take(value);
  }

  async function change(held: Held, write: () => Promise<void>) {
    known = held;
    await write();
    found = (await store.read()).value;
  }

  const hold = (held: Held) => change(held, () => store.write(JSON.stringify(held)));

  const sign = async ({ tokenId, key }: HeldToken, actions: string[]) => {
    const content = [tokenId, getTime(), ...actions].join('.');
    return `${content}.${await hmac(key, content)}`;
  };

  /** Makes the pending token the one that the phone holds. The same request may come again. */
  async function finish(
    { userId, token, pending }: Held & { pending: PendingTokenDetails },
    traceId: string,
  ) {
    await hold({ userId, token, pending });
    try {
      const active = token
        ? await tokenService.completeMobileTokenRenewal(
            { ...pending, deviceInfo: await readDeviceDetails() },
            await sign(token, []),
            undefined,
            traceId,
          )
        : await tokenService.activateNewMobileToken(pending, traceId);
      await hold({ userId, token: { ...active, key: pending.key } });
      return toToken(active);
    } finally {
      // Without an answer the old one may be replaced by now, though it was good a moment ago.
      pendingSince = Date.now();
    }
  }

  /** A request whose answer was lost comes first, so that nobody gets two tokens for one phone. */
  async function finishLast(traceId: string) {
    const { pending, ...held } = await read();
    if (!pending || held.userId !== getUserId()) return undefined;
    try {
      return await finish({ ...held, pending }, traceId);
    } catch (error) {
      if (error instanceof RemoteTokenStateError) return undefined;
      throw error;
    }
  }

  return {
    async refresh() {
      const { isRead, value } = await store.read();
      if (isRead && value !== found) take(value);
    },
    async get() {
      const { userId, token, pending } = await read();
      if (!token || userId !== getUserId()) return undefined;
      return { ...toToken(token), doubtfulSince: pending && pendingSince };
    },
    async create(traceId) {
      const lastOne = await finishLast(traceId);
      if (lastOne) return lastOne;
      const userId = getUserId();
      const deviceInfo = { type: 'device-details', data: await readDeviceDetails() };
      const pending = await tokenService.initiateNewMobileToken('none', traceId, deviceInfo);
      return finish({ userId, pending }, traceId);
    },
    async renew(token, traceId) {
      const lastOne = await finishLast(traceId);
      if (lastOne) return lastOne;
      const { userId, token: old } = await findHeld(token);
      const pending = await tokenService.initiateMobileTokenRenewal(token, await sign(old, []), traceId);
      return finish({ userId, token: old, pending }, traceId);
    },
    shouldRenew: async ({ validityEnd }, nextCheckInMs) => validityEnd - getTime() < nextCheckInMs,
    encode: async (token, actions = ['TOKEN_ACTION_TICKET_INSPECTION']) =>
      sign((await findHeld(token)).token, actions),
    async getTokenIds(ownerId = getUserId()) {
      const { userId, token, pending } = await read();
      return userId === ownerId ? [token, pending].flatMap((one) => one?.tokenId ?? []) : [];
    },
    clear: () => change({}, store.remove),
  };

  async function findHeld({ tokenId }: Token) {
    const { token, ...held } = await read();
    if (token?.tokenId === tokenId) return { ...held, token };
    throw new TokenEncodingInvalidError('The phone does not hold this token', 'RESET', [tokenId]);
  }
}

/** What leaves the client: never the key. */
const toToken = ({ tokenId, validityStart, validityEnd }: ActiveTokenDetails): Token => ({
  tokenId,
  validityStart,
  validityEnd,
  isAttested: false,
});

function parse(text = '{}'): Held {
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}
