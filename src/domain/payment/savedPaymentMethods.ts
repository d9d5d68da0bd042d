import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import type { PaymentType } from '@/core/payment/PaymentType';
import { readStored } from '@/core/storage/readStored';
import { runInQueue } from '@/core/storage/runInQueue';
import { storage } from '@/core/storage/storage';
import { listRecurringPayments } from './recurringPaymentsApi';
import { type RecurringPayment, type SavedPaymentMethod, SavedPaymentMethodType } from './types';

const STORAGE_KEY = '@ORV_saved_payment_methods';

/** The way that each user of this phone paid last, by user id. */
type MethodsByUser = Record<string, SavedPaymentMethod | undefined>;

export const readSavedPaymentMethod = async (userId: string) =>
  parseMethods((await readStored(STORAGE_KEY)).value)[userId];

export const savePreviousPaymentMethodByUser = (userId: string, method: SavedPaymentMethod) =>
  runInQueue(STORAGE_KEY, async () => {
    const { isRead, value } = await readStored(STORAGE_KEY);
    if (!isRead) return;
    await storage.set(STORAGE_KEY, JSON.stringify({ ...parseMethods(value), [userId]: method }));
  });

/** Nothing for a card of which the service doesn't tell the kind: a purchase has to name it. */
export const toPaymentMethod = (recurringCard: RecurringPayment): SavedPaymentMethod | undefined =>
  recurringCard.payment_type && {
    savedType: SavedPaymentMethodType.Recurring,
    paymentType: recurringCard.payment_type,
    recurringCard,
  };

/** Remembers what a purchase was paid with: the card that it used or stored, else the kind of payment. */
export async function saveLastUsedRecurringPaymentOrType(
  userId: string | undefined,
  paymentType: PaymentType | undefined,
  recurringPaymentId?: number,
) {
  if (!userId) return;
  if (recurringPaymentId !== undefined) {
    const cards = await listRecurringPayments().catch(() => []);
    const card = cards.find(({ id }) => id === recurringPaymentId);
    const method = card && toPaymentMethod(card);
    if (method) await savePreviousPaymentMethodByUser(userId, method);
  } else if (paymentType !== undefined) {
    await savePreviousPaymentMethodByUser(userId, { savedType: SavedPaymentMethodType.Normal, paymentType });
  }
}

function parseMethods(text = '{}'): MethodsByUser {
  try {
    const methods: unknown = JSON.parse(text);
    return typeof methods === 'object' && methods !== null ? (methods as MethodsByUser) : {};
  } catch (error) {
    notifyBugsnag(error);
    return {};
  }
}
