import type { AxiosRequestConfig } from 'axios';
import { z } from 'zod';
import { listOfWhatFits, listUnlessNoneFits, readAnswer } from '@/core/api/readAnswer';
import { get, post, put } from '@/core/api/requests';
import { PreassignedFareProduct } from '@/core/configuration/schemas/referenceData';
import type { PaymentType } from '@/core/payment/PaymentType';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import {
  type OfferSearchKind,
  type OfferSearchRequest,
  OfferReservationType,
  OfferType,
  RecentFareContractType,
} from './offerTypes';
import { readTickets } from './readTickets';
import { DoneType, ReceiptType, RefundOptionsType, TicketListType } from './schemas';
import type { TicketRecipient } from './types';

const withIdToken = { authWithIdToken: true };

// Tickets that the traveller holds

export async function getFareContracts(availability: 'available' | 'historical') {
  const name = availability === 'available' ? 'Available' : 'Historical';
  const answer = await get(`ticket/v4/list?availability=${name}`, withIdToken);
  return readTickets(readAnswer(TicketListType, answer).fareContracts);
}

/** Starts a ticket before its time. */
export const activateFareContractNow = async (fareContractId: string) =>
  readAnswer(DoneType, await put('ticket/v4/start-time', { fareContractId }, withIdToken));

/** Starts a journey of a carnet. */
export const consumeCarnet = async (fareContractId: string) =>
  readAnswer(DoneType, await post('ticket/v4/consume', { fareContractId }, withIdToken));

export const getRefundOptions = async (orderId: string) =>
  readAnswer(
    RefundOptionsType,
    await get(`sales/v1/refund/options/${encodeURIComponent(orderId)}`, withIdToken),
  );

export const refundFareContract = async (orderId: string) =>
  readAnswer(DoneType, await post('sales/v1/refund', { orderId }, withIdToken));

export const sendReceipt = async (receipt: {
  order_id: string;
  order_version: number;
  email_address: string;
}) => readAnswer(ReceiptType, await post('ticket/v3/receipt', receipt));

export const listRecentFareContracts = async () =>
  readAnswer(listOfWhatFits(RecentFareContractType), (await get('ticket/v3/recent', withIdToken)) ?? []);

// Tickets that are for sale

export const getFareProducts = async () =>
  readAnswer(listUnlessNoneFits(PreassignedFareProduct), await get('product/v1', withIdToken));

export const searchOffers = async (
  kind: OfferSearchKind,
  request: OfferSearchRequest,
  options?: AxiosRequestConfig,
) => readAnswer(z.array(OfferType), await post(`ticket/v3/search/${kind}`, request, options));

interface ReserveOffersInput {
  /** One for each kind of traveller. */
  offers: { count: number; offer_id: string }[];
  paymentType: PaymentType;
  /** The stored card to pay with. */
  recurringPaymentId?: number;
  shouldSavePaymentMethod: boolean;
  /** Whether a stored card may be charged at once. Otherwise its owner has to agree on a page. */
  scaExemption: boolean;
  /** Whom the ticket is for. */
  customerAccountId?: string;
  /** The buyer's. */
  phoneNumber?: string;
  autoSale: boolean;
  recipient?: Pick<TicketRecipient, 'name' | 'phoneNumber'>;
}

/** The traveller waits. A lost answer does no harm: whatever became of it is looked after. */
const whilePaying = { ...withIdToken, timeout: 20 * ONE_SECOND_MS };

/** Starts a purchase. A recipient with a name is saved for the next time. */
export async function reserveOffers({ recipient, ...purchase }: ReserveOffersInput) {
  const request = {
    payment_redirect_url: 'orv://purchase-callback',
    offers: purchase.offers,
    payment_type: purchase.paymentType,
    store_payment: purchase.shouldSavePaymentMethod,
    recurring_payment_id: purchase.recurringPaymentId,
    sca_exemption: purchase.scaExemption,
    customer_account_id: purchase.customerAccountId,
    auto_sale: purchase.autoSale,
    phone_number: purchase.phoneNumber,
    store_alias: recipient?.name ? { alias: recipient.name, phone_number: recipient.phoneNumber } : undefined,
  };
  return readAnswer(OfferReservationType, await post('ticket/v3/reserve', request, whilePaying));
}

export const cancelPayment = (paymentId: number, transactionId: number) =>
  put(`ticket/v3/payments/${paymentId}/transactions/${transactionId}/cancel`, {}, whilePaying);
