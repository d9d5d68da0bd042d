import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { isRefusal } from '@/core/api/httpErrors';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { LIST_RECURRING_PAYMENTS_QUERY_KEY } from '@/domain/payment/useListRecurringPaymentsQuery';
import { FETCH_ON_BEHALF_OF_ACCOUNTS_QUERY_KEY } from '@/domain/profile/useFetchOnBehalfOfAccountsQuery';
import { reserveOffers } from '@/domain/ticketing/ticketingApi';
import type { TicketRecipient } from '@/domain/ticketing/types';
import { waitForSignIn } from '@/platform/firebase/signInUnderWay';
import type { UserProfileWithCountAndOffer } from '../types';
import type { OrderUnderWay } from './orderUnderWay';
import { reserveInTurn } from './reserveInTurn';

export interface Purchase {
  travellers: UserProfileWithCountAndOffer[];
  recipient?: TicketRecipient;
  /** Whether the card that is typed in gets stored. */
  shouldSavePaymentMethod: boolean;
}

/** Resolves to an earlier order when that has been paid, see `reserveInTurn`. */
export function useReserveOfferMutation({ travellers, recipient, shouldSavePaymentMethod }: Purchase) {
  const queryClient = useQueryClient();
  const { userId, phoneNumber } = useAuthContext();
  const { enable_auto_sale: autoSale } = useRemoteConfigContext();
  /** The order that the traveller waits for. */
  const wanted = useRef<OrderUnderWay>(undefined);
  useEffect(() => () => void (wanted.current = undefined), []);
  const mutation = useMutation({
    mutationFn: async (order: OrderUnderWay) => {
      if (!userId) throw new Error('Nobody to reserve for');
      wanted.current = order;
      // The ticket would stay behind with a user whom a late login replaces.
      const newUserId = await waitForSignIn();
      if (newUserId && newUserId !== userId) throw new Error('Somebody else has logged in meanwhile');
      const isWanted = () => wanted.current === order;
      return reserveInTurn(userId, order, isWanted, (scaExemption) =>
        reserveOffers({
          offers: travellers.map(({ count, offer }) => ({ count, offer_id: offer.offer_id })),
          paymentType: order.paymentMethod.paymentType,
          recurringPaymentId: order.paymentMethod.recurringCard?.id,
          shouldSavePaymentMethod,
          scaExemption,
          customerAccountId: order.accountId,
          phoneNumber,
          autoSale,
          recipient,
        }),
      );
    },
    onSuccess: () => {
      // A recipient with a name is saved with the reservation.
      if (recipient?.name) {
        void queryClient.invalidateQueries({ queryKey: [FETCH_ON_BEHALF_OF_ACCOUNTS_QUERY_KEY] });
      }
    },
    onError: (failure) => {
      // The bank may have taken the card away.
      if (isRefusal(failure)) {
        void queryClient.invalidateQueries({ queryKey: [LIST_RECURRING_PAYMENTS_QUERY_KEY] });
      }
    },
  });
  const reset = () => {
    wanted.current = undefined;
    mutation.reset();
  };
  return { ...mutation, reset };
}
