/*
 * Lets the traveller delete their account, after a confirmation and only without available
 * tickets. A press first looks for a ride, then asks, and only a yes starts the deletion. The
 * deletion runs in a fixed order: farewell, account, collected data, log-out. The ids of deleted
 * accounts are kept outside the component, so that a second try after a failed log-out goes on
 * from there.
 */
import { View } from 'react-native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { tGlobal } from '@/core/translations/tGlobal';
import { useFindRide } from '@/domain/mobility/useRide';
import { deleteProfile } from '@/domain/profile/profileApi';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { useFareContracts } from '@/domain/ticketing/useFareContracts';
import { useBeaconsContext } from '@/features/travel-habits/BeaconsContext';
import { showAlert } from '@/platform/alert';
import { sayFarewell } from '@/platform/userChange';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet } from '@/ui/theme';
import { Delete } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { DeleteProfileTexts } from './DeleteProfileTexts';
import { tellThatLogOutFailed } from './home/tellThatLogOutFailed';
import { ProfilePage } from './ProfilePage';
import { useExclusiveAction } from './useExclusiveAction';

export function Profile_DeleteProfileScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const customerNumber = useAuthContext().customerNumber?.toString();
  // While the fare contracts load, an empty list doesn't yet mean that there are none, so the
  // button stays disabled until the answer is known. The warning waits for actual tickets.
  const { isLoadingFareContracts: mayHaveTickets } = useTicketingContext();
  const hasTickets = useFareContracts({ availability: 'available' }).fareContracts.length > 0;
  const { run, isRunning } = useDeleteAccount();
  const findRide = useFindRide();

  // The alert opens only after the search for a ride has ended. With a ride its warning comes
  // first, then the usual message after a blank line; without one the message stands alone.
  const askToDelete = async () => {
    const { title, message, rideWarning, cancel, confirm } = DeleteProfileTexts.deleteConfirmation;
    const messages = (await findRide()) ? [rideWarning, message] : [message];
    destructiveAlert({
      alertTitleString: t(title),
      alertMessageString: messages.map(t).join('\n\n'),
      cancelAlertString: t(cancel),
      confirmAlertString: t(confirm),
      destructiveArrowFunction: run,
    });
  };

  return (
    <ProfilePage title={t(DeleteProfileTexts.header.title)}>
      <View style={styles.content}>
        <MessageInfoBox type="info" message={t(DeleteProfileTexts.deleteInfo)} />
        {hasTickets ? (
          <MessageInfoBox type="warning" message={t(DeleteProfileTexts.unableToDeleteWithFareContracts)} />
        ) : null}
        <Section>
          <LinkSectionItem
            text={t(DeleteProfileTexts.customerNumber)}
            subtitle={customerNumber}
            icon={<ThemeIcon svg={Delete} color="error" />}
            accessibility={{ accessibilityLabel: t(DeleteProfileTexts.buttonA11ytext(customerNumber)) }}
            onPress={askToDelete}
            disabled={hasTickets || mayHaveTickets || isRunning}
          />
        </Section>
      </View>
    </ProfilePage>
  );
}

/** An account that is gone can't be deleted again. Its owner may still have to be logged out of it. */
const deletedUserIds = new Set<string | undefined>();

function useDeleteAccount() {
  const { userId, signOut } = useAuthContext();
  const { deleteCollectedData } = useBeaconsContext();

  return useExclusiveAction('deleteAccount', async () => {
    // Later nobody could cancel what is being paid.
    await sayFarewell();
    // Short-circuits for an id in the set, so deleteProfile isn't called twice for the same
    // account. When the deletion fails, the traveller is told and keeps both the collected data
    // and the login.
    if (!deletedUserIds.has(userId) && !(await deleteProfile())) return tellThatDeletionFailed();
    // Must come before the steps below: if the log-out fails, the next press finds the id here and
    // skips to what is left.
    deletedUserIds.add(userId);
    // A failure here is reported but mustn't keep the traveller logged in to an account that no
    // longer exists.
    await deleteCollectedData().catch(notifyBugsnag);
    await signOut().catch((error) => {
      notifyBugsnag(error);
      tellThatLogOutFailed();
    });
  });
}

/**
 * Runs inside an async action, where hooks such as useTranslation can't be called, hence tGlobal.
 */
function tellThatDeletionFailed() {
  const { title, message } = DeleteProfileTexts.deleteError;
  showAlert(tGlobal(title), tGlobal(message));
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.medium },
}));
