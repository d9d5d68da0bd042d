import { setInstallId } from '@/core/api/client';
import { restoreOperatorTime } from '@/core/api/operatorTime';
import { notifyBugsnag, setReportingUser } from '@/core/error-reporting/errorReporting';
import { storage } from '@/core/storage/storage';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { getCurrentUser, signOut } from '@/platform/firebase/auth';
import { loadLocalConfig, readInstallId } from './useLocalConfig';

export const WIDGETS_APP_GROUP = 'group.no.kelvora';
/** The screen is still empty while the app waits. */
const MAX_WAIT_MS = 2 * ONE_SECOND_MS;

/** Has to run before anything reads the store or asks the operator. */
export async function setupConfig() {
  await storage.setAppGroupName(WIDGETS_APP_GROUP);
  // The login's script may get lost. The app starts all the same, and needs its id.
  await Promise.all([restoreOperatorTime(), ensureFirstTimeSetup().catch(notifyBugsnag)]);
  const { installId } = await loadLocalConfig();
  setReportingUser(installId);
  setInstallId(installId);
}

/**
 * iOS keeps the user when the app is removed: a new installation signs them out. When the store can't be read, it may
 * be an old one, and the user stays: signing out an anonymous user would lose their tickets.
 */
async function ensureFirstTimeSetup() {
  const { isRead, value } = await readInstallId();
  if (!isRead || value) return;

  const leftoverUser = await getCurrentUser();
  if (!leftoverUser) return;
  if (leftoverUser.isAnonymous && (await isDoneInTime(leftoverUser.delete()))) return;
  // Without a network an anonymous user can't be deleted, only signed out.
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
