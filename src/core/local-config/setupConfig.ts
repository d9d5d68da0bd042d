import { setInstallId } from '@/core/api/client';
import { setReportingUser } from '@/core/error-reporting/errorReporting';
import { storage } from '@/core/storage/storage';
import { getCurrentUser, signOut } from '@/platform/firebase/auth';
import { loadLocalConfig, readInstallId } from './useLocalConfig';

const WIDGETS_APP_GROUP = 'group.no.kelvora';

/** Comes before all that reads the store or asks the operator. Fails when a leftover user can't be removed. */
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
  if (leftoverUser?.isAnonymous) await leftoverUser.delete();
  else if (leftoverUser) await signOut();
}
