import { useRef, useState } from 'react';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { isRefusal } from '@/core/api/httpErrors';
import { getOperatorTime } from '@/core/api/operatorTime';
import { useAuthContext } from '@/core/auth/AuthContext';
import { type PaymentApp, paymentMethods } from '@/core/payment/PaymentType';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import type { SavedPaymentMethod } from '@/domain/payment/types';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import type { TicketRecipient } from '@/domain/ticketing/types';
import { openInAppBrowser } from '@/platform/inAppBrowser';
import { openAppUrl } from '@/platform/openUrl';
import type { OfferState } from '../types';
import type { OrderUnderWay } from './orderUnderWay';
import { cancelOrders } from './reserveInTurn';
import { useCompletion } from './useCompletion';
import { PURCHASE_CALLBACK_URL } from './usePurchaseCallbackListener';
import { useReserveOfferMutation } from './useReserveOfferMutation';
import { useWatchedOrders } from './useWatchedOrders';

const OFFER_LIFETIME_MS = 30 * ONE_MINUTE_MS;

interface PaymentInput {
  offerState: OfferState;
  recipient?: TicketRecipient;
  shouldSavePaymentMethod: boolean;
}

/** From the press on "Pay" to the ticket. Whatever happens on the way, one order at most can be paid. */
export function usePayment({ offerState, recipient, shouldSavePaymentMethod }: PaymentInput) {
  const { userId, abtCustomerId } = useAuthContext();
  const { ticketOrderIds, reservations } = useTicketingContext();
  const { logEvent } = useAnalyticsContext();
  const { watch, ...watched } = useWatchedOrders();
  const [failedApp, setFailedApp] = useState<PaymentApp>();
  /** Whether there is something to cancel. A sheet that was opened earlier must see it too. */
  const hasReserved = useRef(false);
  const reserving = useReserveOfferMutation({
    travellers: offerState.userProfilesWithCountAndOffer,
    recipient,
    shouldSavePaymentMethod,
  });
  const reservation = reserving.data?.reservation;
  const complete = useCompletion({ ...watched, reservation });

  async function openPaymentPage(reserved: OrderUnderWay, url: string) {
    const app = paymentMethods[reserved.paymentMethod.paymentType]?.app;
    if (app) {
      await openAppUrl(url).catch(() => setFailedApp(app));
    } else {
      const returnedTo = await openInAppBrowser(url, {
        dismissButton: 'cancel',
        returnUrl: PURCHASE_CALLBACK_URL,
      });
      if (returnedTo) complete(reserved);
    }
  }

  function reserve(paymentMethod: SavedPaymentMethod) {
    const newOrder: OrderUnderWay = {
      begunAt: getOperatorTime(),
      accountId: recipient?.accountId || abtCustomerId,
      paymentMethod,
      earlierOrderIds: [...ticketOrderIds, ...reservations.map(({ orderId }) => orderId)].map(String),
    };
    watch(newOrder);
    hasReserved.current = true;
    reserving.mutate(newOrder, {
      onSuccess: ({ reservation: answer, paidOrder }) => {
        if (paidOrder) return complete(paidOrder);
        const reserved = { ...newOrder, reservation: answer };
        watch(reserved);
        if (answer?.url) void openPaymentPage(reserved, answer.url);
      },
      onError: (failure) => {
        // Otherwise only the answer may be lost.
        if (!isRefusal(failure)) return;
        hasReserved.current = false;
        // The same offers would be refused again.
        void offerState.refreshOffer();
      },
    });
  }

  function pay(paymentMethod: SavedPaymentMethod) {
    setFailedApp(undefined);
    const { offerSearchTime, totalPrice, refreshOffer } = offerState;
    if (!offerSearchTime || !(totalPrice > 0)) return;
    if (offerSearchTime + OFFER_LIFETIME_MS < Date.now()) return void refreshOffer();
    logEvent('Ticketing', 'Pay with card selected', { paymentMethod: describe(paymentMethod) });
    reserve(paymentMethod);
  }

  /** For a traveller who leaves, or pays otherwise. */
  function cancel() {
    if (userId && hasReserved.current) {
      logEvent('Ticketing', 'Payment cancelled');
      // When it fails, or comes too late, `useLookAfterOrders` sees to it.
      cancelOrders(userId).catch(() => undefined);
    }
    hasReserved.current = false;
    reserving.reset();
    setFailedApp(undefined);
  }

  return {
    pay,
    cancel,
    /** A stored card may be charged without a page: then it goes on until the order shows. */
    isPaying: reserving.isPending || (!!reservation && !reservation.url),
    hasReservationFailed: reserving.isError,
    /** The app to pay in that could not be opened. */
    failedApp,
  };
}

/** For the statistics: nothing that the service may have added to a card. */
const describe = ({ savedType, paymentType, recurringCard: card }: SavedPaymentMethod) => ({
  savedType,
  paymentType,
  recurringCard: card && {
    id: card.id,
    payment_type: card.payment_type,
    masked_pan: card.masked_pan,
    expires_at: card.expires_at,
  },
});
