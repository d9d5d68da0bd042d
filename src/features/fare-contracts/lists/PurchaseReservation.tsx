import { View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { type PaymentApp, PaymentType, paymentMethods } from '@/core/payment/PaymentType';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { formatToLongDateTime } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import { getReservationStatus } from '@/domain/ticketing/fareContractInfo';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import type { Reservation } from '@/domain/ticketing/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { openAppUrl } from '@/platform/openUrl';
import { Button } from '@/ui/components/Button';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { WithValidityLine } from '../parts/WithValidityLine';

const texts = TicketingTexts.reservation;
const goToAppTexts: Record<PaymentApp, TranslatedText> = { Vipps: texts.goToVipps };

/** A purchase that is no ticket yet. Those of the customer's sub-accounts don't show. */
export function PurchaseReservation({ reservation }: { reservation: Reservation }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { customerProfile } = useTicketingContext();
  const { customerAccountId = '' } = reservation;
  const status = getReservationStatus(reservation);
  if (customerProfile?.subAccounts?.includes(customerAccountId)) return null;
  return (
    <Section testID="reservation">
      <GenericSectionItem style={styles.header}>
        <WithValidityLine reservation={reservation} enabledLine={status !== 'rejected'}>
          <ThemeText typography="heading--medium" style={styles.status}>
            {t(texts[status])}
          </ThemeText>
        </WithValidityLine>
      </GenericSectionItem>
      <GenericSectionItem>
        <ReservationDetails reservation={reservation} />
      </GenericSectionItem>
    </Section>
  );
}

function ReservationDetails({ reservation }: { reservation: Reservation }) {
  const { t, language } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { created, orderId, paymentType, url } = reservation;
  const status = getReservationStatus(reservation);
  const app = paymentMethods[paymentType ?? 0]?.app;
  const methodName = PaymentType[paymentType ?? 0];
  // It names the day once that is over.
  const orderDate = useClockReading(() => formatToLongDateTime(created, language));
  return (
    <View style={styles.details}>
      <View style={styles.texts} {...accessibilityProps({ isGrouped: true })}>
        {status === 'rejected' ? (
          <ThemeText color="secondary">{t(texts.orderDate(orderDate))}</ThemeText>
        ) : null}
        {methodName ? <ThemeText color="secondary">{t(texts.paymentMethod(methodName))}</ThemeText> : null}
        <ThemeText>{t(texts.orderId(orderId))}</ThemeText>
      </View>
      {app && status === 'reserving' && url ? (
        <Button
          expanded
          mode="tertiary"
          backgroundColor={theme.color.background.neutral[0]}
          text={t(goToAppTexts[app])}
          accessibilityRole="link"
          onPress={() => void openAppUrl(url).catch(notifyBugsnag)}
        />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  header: { paddingVertical: 0 },
  status: { textAlign: 'center' },
  details: { flex: 1, gap: spacing.medium },
  texts: { gap: spacing.small },
}));
