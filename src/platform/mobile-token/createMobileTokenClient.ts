import { keepTrying } from '../keepTrying';
import type { MobileTokenClient, TokenClientSurroundings } from './types';

/** Holds the travel token of this phone, and signs with it. Its code arrives with the first call. */
export function createMobileTokenClient(surroundings: TokenClientSurroundings): MobileTokenClient {
  let loading: Promise<MobileTokenClient> | undefined;
  const load = () =>
    (loading ??= keepTrying(() => import('./createClient')).then(({ createClient }) =>
      createClient(surroundings),
    ));
  return {
    refresh: async () => (await load()).refresh(),
    get: async () => (await load()).get(),
    create: async (traceId) => (await load()).create(traceId),
    renew: async (token, traceId) => (await load()).renew(token, traceId),
    shouldRenew: async (token, nextCheckInMs) => (await load()).shouldRenew(token, nextCheckInMs),
    encode: async (token, actions) => (await load()).encode(token, actions),
    getTokenIds: async (userId) => (await load()).getTokenIds(userId),
    clear: async () => (await load()).clear(),
  };
}
