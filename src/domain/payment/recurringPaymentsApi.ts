import { client } from '@/core/api/client';
import { getList, post } from '@/core/api/requests';
import type { RecurringPayment } from './types';

const PATH = 'ticket/v3/recurring-payments';

const withIdToken = { authWithIdToken: true };

export const listRecurringPayments = () => getList<RecurringPayment>(PATH, withIdToken);

interface AddPaymentMethodResponse {
  recurring_payment_id: number;
  /** The page on which the traveller types the card. */
  terminal_url: string;
}

export const addPaymentMethod = (paymentRedirectUrl: string) =>
  post<AddPaymentMethodResponse>(PATH, { paymentRedirectUrl }, withIdToken);

export const deleteRecurringPayment = async (id: number) => {
  await client.delete(`${PATH}/${id}`, withIdToken);
};

/** Gives up a registration that has not been completed. */
export const cancelRecurringPayment = (id: number) => post(`${PATH}/${id}/cancel`, {}, withIdToken);
