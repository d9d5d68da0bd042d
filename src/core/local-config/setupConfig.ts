import { setInstallId } from '@/core/api/client';
import { notifyBugsnag, setReportingUser } from '@/core/error-reporting/errorReporting';
import { storage } from '@/core/storage/storage';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { getCurrentUser, signOut } from '@/platform/firebase/auth';
import { loadLocalConfig, readInstallId } from './useLocalConfig';

export const WIDGETS_APP_GROUP = 'group.no.kelvora';
/** Nothing is on the screen yet. */
const MAX_WAIT_MS = 2 * ONE_SECOND_MS;

/** Comes before all that reads the store or asks the operator. */
export async function setupConfig() {
  await storage.setAppGroupName(WIDGETS_APP_GROUP);
  await ensureFirstTimeSetup();
  const { installId } = await loadLocalConfig();
  setReportingUser(installId);
  setInstallId(installId);
}

/**
 * A new installation starts without the user of an earlier one, who outlives the app on iOS. A store that can't be
 * read doesn't make it a new one: with an anonymous user go their tickets.
 */
async function ensureFirstTimeSetup() {
  const { isRead, value } = await readInstallId();
  if (!isRead || value) return;

  const leftoverUser = await getCurrentUser();
  if (!leftoverUser) return;
  if (leftoverUser.isAnonymous && (await isDoneInTime(leftoverUser.delete()))) return;
  // Without a network they can only be left behind. Whom the server no longer knows has gone by now.
  await signOut().catch(notifyBugsnag);
}

const isDoneInTime = (task: Promise<void>) =>
  Promise.race([
    task.then(
      () => true,
      (error) => {
        notifyBugsnag(error);
        return false;
      },
    ),
    new Promise<false>((resolve) => setTimeout(resolve, MAX_WAIT_MS, false)),
  ]);
