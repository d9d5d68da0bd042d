import { View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { BookingMethod } from '@/core/journey-planner/enums';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { openExternalUrl } from '@/platform/openUrl';
import { Button } from '@/ui/components/Button';
import { StyleSheet } from '@/ui/theme';
import { ExternalLink } from '@/ui/theme/icons/navigation';
import { Phone } from '@/ui/theme/icons/profile';
import type { BookingArrangements } from '../callTypes';

/** The ways to book a ride: on the web, by telephone. */
export function BookingOptions({ bookingArrangements }: { bookingArrangements?: BookingArrangements }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { bookingMethods = [], bookingContact: { url, phone } = {} } = bookingArrangements ?? {};
  const { bookOnline, bookOnlineA11yHint, bookByPhone, bookByPhoneA11yHint } =
    TripDetailsTexts.flexibleTransport;
  const isOnline = !!url && bookingMethods.includes(BookingMethod.Online);
  const isByPhone = !!phone && bookingMethods.includes(BookingMethod.CallOffice);
  if (!isOnline && !isByPhone) return null;
  return (
    <View style={styles.options}>
      {isOnline ? (
        <Button
          type="small"
          text={t(bookOnline)}
          rightIcon={{ svg: ExternalLink }}
          accessibilityRole="link"
          accessibilityHint={t(bookOnlineA11yHint)}
          onPress={() => openExternalUrl(url).catch(notifyBugsnag)}
        />
      ) : null}
      {isByPhone ? (
        <Button
          type="small"
          text={t(bookByPhone(phone))}
          rightIcon={{ svg: Phone }}
          accessibilityHint={t(bookByPhoneA11yHint)}
          onPress={() => openExternalUrl(`tel:${phone}`).catch(notifyBugsnag)}
        />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  options: { gap: spacing.small },
}));
