import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { setupConfig } from '@/core/local-config/setupConfig';
import { signOut } from '@/platform/firebase/auth';

/** Gives this installation its id before anything else runs. Never fails: the app opens in any case. */
export async function prepareApp() {
  try {
    await setupConfig();
  } catch (error) {
    notifyBugsnag(error as Error);
    // A user left from an earlier installation could not be deleted without a network: leave them behind.
    try {
      await signOut();
      await setupConfig();
    } catch (secondError) {
      notifyBugsnag(secondError as Error);
    }
  }
}
