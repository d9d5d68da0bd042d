import { useAuthContext } from '@/core/auth/AuthContext';
import { openRoute } from '@/core/navigation/openRoute';
import { saveLastUsedRecurringPaymentOrType } from '@/domain/payment/savedPaymentMethods';
import { closeInAppBrowser } from '@/platform/inAppBrowser';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import type { OrderUnderWay } from './orderUnderWay';
import { noteOrderIsShown } from './reserveInTurn';

/** Leads to the tickets, where the traveller sees what becomes of an order. */
export function useShowOrder() {
  const { userId } = useAuthContext();
  const { close: closeSheet } = useBottomSheetContext();

  return (order: OrderUnderWay) => {
    const { paymentMethod, reservation } = order;
    void saveLastUsedRecurringPaymentOrType(
      userId,
      paymentMethod.paymentType,
      // The ticket may be here before the answer.
      reservation?.recurring_payment_id ?? paymentMethod.recurringCard?.id,
    );
    if (userId) void noteOrderIsShown(userId, order);
    closeInAppBrowser();
    closeSheet();
    openRoute('TicketTabNav_AvailableFareContractsTabScreen');
  };
}
