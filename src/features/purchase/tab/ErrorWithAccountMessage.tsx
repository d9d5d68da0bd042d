import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useTranslation } from '@/core/translations/commons';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { useDelayGate } from '@/ui/components/useDelayGate';
import { StyleSheet } from '@/ui/theme';

const texts = TicketingTexts.accountError;

/** Tells why nothing can be bought while the operator does not know the traveller. */
export function ErrorWithAccountMessage() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  const { authStatus, retryAuth } = useAuthContext();
  const isUnknown = authStatus !== 'authenticated';
  // Each start and each login takes a moment.
  const isOverdue = useDelayGate(2 * ONE_SECOND_MS, isUnknown);
  if (!isUnknown || !isOverdue) return null;
  return (
    <MessageInfoBox
      type="error"
      title={t(texts.title)}
      message={t(texts.message)}
      onPressConfig={{
        text: t(texts.actionText),
        action: () => {
          logEvent('Ticketing', 'Retry auth');
          retryAuth();
        },
      }}
      style={styles.box}
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  box: { marginTop: spacing.medium, marginHorizontal: spacing.medium },
}));
