import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { useClockReading } from '@/core/utils/useClockReading';
import { getTripPatternBookingStatus } from '@/domain/transit/booking/booking';
import type { TripPattern } from '@/domain/transit/tripTypes';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { getTripPatternBookingText } from './getTripPatternBookingText';

/** Whether the trip must be booked, and that there is more to read. */
export function ResultItemFooter({ tripPattern }: { tripPattern: TripPattern }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const hasBooking = tripPattern.legs.some(({ bookingArrangements }) => bookingArrangements);
  return (
    <View style={styles.footer}>
      <View style={styles.booking}>{hasBooking ? <BookingText tripPattern={tripPattern} /> : null}</View>
      <ThemeText typography="body__secondary">
        {t(TripSearchTexts.results.resultItem.footer.detailsLabel)}
      </ThemeText>
      <ThemeIcon svg={ArrowRight} />
    </View>
  );
}

/** A component of its own, so that nothing ticks in the many trips without a booking. */
function BookingText({ tripPattern }: { tripPattern: TripPattern }) {
  const { t } = useTranslation();
  const status = useClockReading(() => getTripPatternBookingStatus(tripPattern));
  const text = getTripPatternBookingText(status, t);
  return text ? <MessageInfoText type={status === 'late' ? 'error' : 'warning'} message={text} /> : null;
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xSmall,
    paddingTop: spacing.small,
    borderTopWidth: border.width.slim,
    borderColor: color.border.primary.background,
  },
  booking: { flex: 1 },
}));
