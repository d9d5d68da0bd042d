import { getOperatorTime } from '@/core/api/operatorTime';
import { getCurrentUserIdGlobal } from '@/core/auth/currentUser';
import { readStored } from '@/core/storage/readStored';
import { runInQueue } from '@/core/storage/runInQueue';
import { TRAVEL_TOKEN_KEY, storage } from '@/core/storage/storage';
import { createMobileTokenClient } from '@/platform/mobile-token/createMobileTokenClient';
import { runInOneWindow } from '@/platform/runInOneWindow';
import { tokenService } from './tokenService';

export const mobileTokenClient = createMobileTokenClient({
  tokenService,
  store: {
    read: () => readStored(TRAVEL_TOKEN_KEY),
    write: (text) => storage.set(TRAVEL_TOKEN_KEY, text),
    remove: () => storage.remove(TRAVEL_TOKEN_KEY),
  },
  getUserId: getCurrentUserIdGlobal,
  getTime: getOperatorTime,
});

/**
 * Whatever creates, renews or removes this phone's token waits for those before it, in other windows too. Reset the
 * token's queries only afterwards: that starts a load, which would wait for its own end.
 */
export const runInTokenQueue = <Result>(task: () => Promise<Result>) =>
  runInQueue(TRAVEL_TOKEN_KEY, () =>
    runInOneWindow(TRAVEL_TOKEN_KEY, async () => {
      await mobileTokenClient.refresh();
      return task();
    }),
  );
