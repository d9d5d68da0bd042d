import type { TranslatedText } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import type { BookingStatus } from '@/domain/transit/booking/booking';

export function getTripPatternBookingText(
  status: BookingStatus | undefined,
  t: (text: TranslatedText) => string,
) {
  const { requiresBooking, toLateForBooking } = TripSearchTexts.results.resultItem.footer;
  if (status === 'bookable') return t(requiresBooking);
  return status === 'late' ? t(toLateForBooking) : undefined;
}
