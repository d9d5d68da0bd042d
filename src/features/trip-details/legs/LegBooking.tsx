import { useRef } from 'react';
import type { View } from 'react-native';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { useTranslation } from '@/core/translations/commons';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useNow } from '@/core/utils/useNow';
import { getPublicCodeFromLeg, isLineFlexibleTransport } from '@/features/trip-search/lineNames';
import { OWN_AUTHORITY_ID } from '@/features/trip-search/ticketsForLegs';
import type { Leg } from '@/features/trip-search/types';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { BookingInfoBox } from '../booking/BookingInfoBox';
import { BookingOptions } from '../booking/BookingOptions';
import { FlexibleTransportBookingDetailsSheet } from '../booking/FlexibleTransportBookingDetailsSheet';
import { useBookingStatus } from '../booking/useBookingStatus';
import { TripRow } from '../leg-line/TripRow';

/** What to do before a ride that only comes when it is ordered. */
export function LegBooking({ leg }: { leg: Leg }) {
  const { t } = useTranslation();
  const { open } = useBottomSheetContext();
  const boxRef = useRef<View>(null);
  const now = useNow(30 * ONE_SECOND_MS);
  const { bookingArrangements, aimedStartTime } = leg;
  const status = useBookingStatus(bookingArrangements, aimedStartTime, now);
  if (status === 'none') return null;

  const isOwnService = isLineFlexibleTransport(leg.line) && leg.authority?.id === OWN_AUTHORITY_ID;
  const explanation = {
    text: t(TripDetailsTexts.flexibleTransport.needsBookingWhatIsThis(getPublicCodeFromLeg(leg))),
    action: () => open(() => <FlexibleTransportBookingDetailsSheet leg={leg} />, boxRef),
  };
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
