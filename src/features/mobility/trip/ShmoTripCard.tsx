import { useTimeContext } from '@/core/time/TimeContext';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { ShmoBookingState } from '@/domain/mobility/enums';
import type { ShmoBooking } from '@/domain/mobility/types';
import { useShmoBookingQuery } from '@/domain/mobility/useShmoBookingQuery';
import { LineWithVerticalBars } from '@/ui/components/LineWithVerticalBars';
import { Section } from '@/ui/components/sections/Section';
import { useTransportColor } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';
import { ShmoTripDetailsSectionItem } from './ShmoTripDetailsSectionItem';

const REFETCH_INTERVAL_MS = 15 * ONE_SECOND_MS;

/** How long the trip has taken, by the second, and what it costs so far. */
export function ShmoTripCard({ trip: begun }: { trip: ShmoBooking }) {
  const styles = useStyles();
  const { serverNow } = useTimeContext();
  const { background, foreground } = useTransportColor('scooter', 'escooter').primary;
  const { data: trip = begun } = useShmoBookingQuery(begun.bookingId, REFETCH_INTERVAL_MS);
  const { state, departureTime, arrivalTime, pricing } = trip;
  const isInUse = state === ShmoBookingState.IN_USE;
  const now = new Date(serverNow);
  return (
    <Section>
      <LineWithVerticalBars
        backgroundColor={isInUse ? background : foreground.disabled}
        animate={isInUse}
        style={styles.line}
      />
      <ShmoTripDetailsSectionItem
        startDateTime={departureTime ?? now}
        endDateTime={isInUse ? now : (arrivalTime ?? now)}
        totalAmount={pricing.currentAmount?.toString()}
        withHeader={false}
      />
    </Section>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border }) => ({
  line: { borderTopLeftRadius: border.radius.regular, borderTopRightRadius: border.radius.regular },
}));
