import type { Ref } from 'react';
import type { View } from 'react-native';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { formatToShortDateTimeWithRelativeDayNames } from '@/core/utils/dates';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import type { OnPressConfig } from '@/ui/components/OnPressConfig';
import type { BookingArrangements } from '../callTypes';
import { getEarliestBookingDate, getLatestBookingDate } from './booking';
import { useBookingStatus } from './useBookingStatus';

interface BookingInfoBoxProps {
  bookingArrangements?: BookingArrangements;
  aimedStartTime: string;
  now: number;
  onPressConfig?: OnPressConfig;
  focusRef?: Ref<View>;
}

/** Says that a ride must be booked, and until when. */
export function BookingInfoBox({
  bookingArrangements,
  aimedStartTime,
  now,
  ...boxProps
}: BookingInfoBoxProps) {
  const { t, language } = useTranslation();
  const { flex_booking_number_of_days_available: daysAvailable } = useRemoteConfigContext();
  const status = useBookingStatus(bookingArrangements, aimedStartTime, now);
  if (!bookingArrangements || status === 'none') return null;

  const { needsBookingButIsTooEarly, needsBookingAndIsAvailable, needsBookingButIsTooLate } =
    TripDetailsTexts.flexibleTransport;
  const write = (date: Date) => formatToShortDateTimeWithRelativeDayNames(new Date(now), date, t, language);
  const message = {
    early: () =>
      needsBookingButIsTooEarly(
        write(getEarliestBookingDate(bookingArrangements, aimedStartTime, daysAvailable)),
      ),
    bookable: () =>
      needsBookingAndIsAvailable(write(getLatestBookingDate(bookingArrangements, aimedStartTime))),
    late: () => needsBookingButIsTooLate,
  }[status]();
  return <MessageInfoBox type={status === 'late' ? 'error' : 'warning'} message={t(message)} {...boxProps} />;
}
