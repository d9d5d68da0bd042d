import { z } from 'zod';
import { client } from '@/core/api/client';
import { listOfWhatFits, readAnswer } from '@/core/api/readAnswer';
import { get, post } from '@/core/api/requests';
import { RecurringPaymentType } from './types';

const PATH = 'ticket/v3/recurring-payments';

const withIdToken = { authWithIdToken: true };

export const listRecurringPayments = async () =>
  readAnswer(listOfWhatFits(RecurringPaymentType), (await get(PATH, withIdToken)) ?? []);

const RegistrationType = z.object({
  recurring_payment_id: z.number(),
  /** The page on which the traveller types the card. */
  terminal_url: z.string(),
});

export const addPaymentMethod = async (paymentRedirectUrl: string) =>
  readAnswer(RegistrationType, await post(PATH, { paymentRedirectUrl }, withIdToken));

export const deleteRecurringPayment = async (id: number) => {
  await client.delete(`${PATH}/${id}`, withIdToken);
};

/** Gives up a registration that has not been completed. */
export const cancelRecurringPayment = (id: number) => post(`${PATH}/${id}/cancel`, {}, withIdToken);
