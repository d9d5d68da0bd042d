import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useAuthContext } from '@/core/auth/AuthContext';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { useFindRide } from '@/domain/mobility/useRide';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { ProfileTexts } from '../ProfileTexts';
import { useExclusiveAction } from '../useExclusiveAction';
import { tellThatLogOutFailed } from './tellThatLogOutFailed';

const texts = ProfileTexts.sections.account.linkSectionItems.logout;

/** Logs out after a question. The travel token goes first: only its owner can remove it. */
export function useLogOut() {
  const { t } = useTranslation();
  const analytics = useAnalyticsContext();
  const { signOut } = useAuthContext();
  const { clearTokenAtLogout, retry: loadTravelToken } = useMobileTokenContext();

  const { run, isRunning: isLoggingOut } = useExclusiveAction('logOut', async () => {
    logToBugsnag('User logging out');
    analytics.logEvent('Profile', 'User logging out');
    await clearTokenAtLogout().catch(notifyBugsnag);
    await signOut().catch((error) => {
      notifyBugsnag(error);
      // Still logged in, the traveller needs the token for their tickets.
      loadTravelToken();
      tellThatLogOutFailed();
    });
  });

  const findRide = useFindRide();
  const askToLogOut = async () => {
    const { confirmTitle, confirmMessage, rideWarning, alert } = texts;
    const messages = (await findRide()) ? [rideWarning, confirmMessage] : [confirmMessage];
    destructiveAlert({
      alertTitleString: t(confirmTitle),
      alertMessageString: messages.map(t).join('\n\n'),
      cancelAlertString: t(alert.cancel),
      confirmAlertString: t(alert.confirm),
      destructiveArrowFunction: run,
    });
  };

  return { askToLogOut, isLoggingOut };
}
