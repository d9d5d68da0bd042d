import { useTranslation } from '@/core/translations/commons';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { ErrorBoundary } from '@/ui/components/ErrorBoundary';
import { FareContractView } from './card/FareContractView';
import { PurchaseReservation } from './lists/PurchaseReservation';
import { type TicketOrReservation, isReservation } from './lists/sortFcOrReservationByValidityAndCreation';

interface FareContractOrReservationProps {
  fcOrReservation: TicketOrReservation;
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
  return (
    <ErrorBoundary message={t(TicketingTexts.scrollView.errorLoadingTicket(fcOrReservation.orderId))}>
      {isReservation(fcOrReservation) ? (
        <PurchaseReservation reservation={fcOrReservation} />
      ) : (
        <FareContractView
          fareContract={fcOrReservation}
          isStatic={isStatic}
          onPressDetails={onPressFareContract}
          testID={`ticket${index}`}
        />
      )}
    </ErrorBoundary>
  );
}
