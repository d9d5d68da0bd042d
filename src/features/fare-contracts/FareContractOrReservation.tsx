import { useTranslation } from '@/core/translations/commons';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import type { FareContract, Reservation } from '@/domain/ticketing/types';
import { ErrorBoundary } from '@/ui/components/ErrorBoundary';
import { FareContractView } from './card/FareContractView';
import { PurchaseReservation } from './lists/PurchaseReservation';

interface FareContractOrReservationProps {
  fcOrReservation: FareContract | Reservation;
  /** The place in a list. */
  index: number;
  /** Without a way to the details. */
  isStatic?: boolean;
  onPressFareContract: () => void;
}

/** A ticket, or a purchase whose payment is under way. */
export function FareContractOrReservation({
  fcOrReservation,
  index,
  isStatic,
  onPressFareContract,
}: FareContractOrReservationProps) {
  const { t } = useTranslation();
  if ('transactionId' in fcOrReservation) return <PurchaseReservation reservation={fcOrReservation} />;
  return (
    <ErrorBoundary message={t(TicketingTexts.scrollView.errorLoadingTicket(fcOrReservation.orderId))}>
      <FareContractView
        fareContract={fcOrReservation}
        isStatic={isStatic}
        onPressDetails={onPressFareContract}
        testID={`ticket${index}`}
      />
    </ErrorBoundary>
  );
}
