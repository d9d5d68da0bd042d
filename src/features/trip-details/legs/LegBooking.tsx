/*
 * Tells the traveller that a leg has to be booked and, while booking is possible, offers the ways
 * to do it. The booking status decides what is drawn: nothing, the information box alone, or the
 * box with the options below. The clock value behind the status is renewed as time passes, so the
 * rows can change while the screen stays open.
 */
import { useRef } from 'react';
import type { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useNow } from '@/core/utils/useNow';
import { BookingInfoBox } from '@/domain/transit/booking/BookingInfoBox';
import { BookingOptions } from '@/domain/transit/booking/BookingOptions';
import { FlexibleTransportBookingDetailsSheet } from '@/domain/transit/booking/FlexibleTransportBookingDetailsSheet';
import { useBookingStatus } from '@/domain/transit/booking/useBookingStatus';
import { TripRow } from '@/domain/transit/leg-line/TripRow';
import { getPublicCodeFromLeg, isLineFlexibleTransport } from '@/domain/transit/lineNames';
import { OWN_AUTHORITY_ID } from '@/domain/transit/ticketsForLegs';
import type { Leg } from '@/domain/transit/tripTypes';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';

/** What to do before a ride that only comes when it is ordered. */
export function LegBooking({ leg }: { leg: Leg }) {
  const { t } = useTranslation();
  const { open } = useBottomSheetContext();
  const boxRef = useRef<View>(null);
  // Asks for a new time every 30 seconds. The status and the box get the same value, so they judge
  // the deadline by the same moment.
  const now = useNow(30 * ONE_SECOND_MS);
  const { bookingArrangements, aimedStartTime } = leg;
  const status = useBookingStatus(bookingArrangements, aimedStartTime, now);
  // Must stay below the hooks, which have to run on every render whatever the status is.
  if (status === 'none') return null;

  // Both conditions are needed: a flexible line run by another authority gets no explanation link,
  // and neither does an ordinary line of the own authority.
  const isOwnService = isLineFlexibleTransport(leg.line) && leg.authority?.id === OWN_AUTHORITY_ID;
  const explanation = {
    text: t(TripDetailsTexts.flexibleTransport.needsBookingWhatIsThis(getPublicCodeFromLeg(leg))),
    // The ref handed over with the sheet is the one attached to the information box, which ties
    // the sheet to the place it was opened from.
    action: () => open(() => <FlexibleTransportBookingDetailsSheet leg={leg} />, boxRef),
  };
  // Any status other than none shows the box, but only a bookable leg gets the options.
  return (
    <>
      <TripRow accessible={false}>
        <BookingInfoBox
          bookingArrangements={bookingArrangements}
          aimedStartTime={aimedStartTime}
          now={now}
          onPressConfig={isOwnService ? explanation : undefined}
          focusRef={boxRef}
        />
      </TripRow>
      {status === 'bookable' ? (
        <TripRow accessible={false}>
          <BookingOptions bookingArrangements={bookingArrangements} />
        </TripRow>
      ) : null}
    </>
  );
}
