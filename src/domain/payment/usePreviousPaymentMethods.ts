import { useEffect, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { isInThePast } from '@/core/utils/dates';
import { isDefined } from '@/core/utils/isDefined';
import { readSavedPaymentMethod, toPaymentMethod } from './savedPaymentMethods';
import type { SavedPaymentMethod } from './types';
import { useListRecurringPaymentsQuery } from './useListRecurringPaymentsQuery';

interface PaymentMethods {
  /** The stored cards. */
  recurringPaymentMethods?: SavedPaymentMethod[];
  /** What the traveller paid with last, if that can still be used. */
  previousPaymentMethod?: SavedPaymentMethod;
  /** Whether it is yet to be seen what the traveller paid with last. */
  isLoading: boolean;
}

/** What the traveller can pay with, besides a new card or Vipps. */
export function usePreviousPaymentMethods(): PaymentMethods {
  const { userId } = useAuthContext();
  const { paymentTypes } = useFirestoreConfigurationContext();
  const { data: cards, isFetching } = useListRecurringPaymentsQuery();
  const saved = useSavedPaymentMethod(userId);
  if (!userId) return { isLoading: true };

  const method = saved?.method;
  const card = method?.recurringCard;
  const isListed = !card || !!cards?.some(({ id }) => id === card.id);
  const isUsable =
    !!method &&
    isListed &&
    paymentTypes.includes(method.paymentType) &&
    !(card?.expires_at && isInThePast(card.expires_at));
  return {
    recurringPaymentMethods: cards?.map(toPaymentMethod).filter(isDefined),
    previousPaymentMethod: isUsable ? method : undefined,
    // A card that the last purchase has stored is missing in the list from before.
    isLoading: !saved || (!isListed && isFetching),
  };
}

/** Nothing until the phone has told. */
function useSavedPaymentMethod(userId: string | undefined) {
  const [saved, setSaved] = useState<{ userId: string; method?: SavedPaymentMethod }>();

  useEffect(() => {
    if (!userId) return;
    let isCurrent = true;
    readSavedPaymentMethod(userId).then((method) => {
      if (isCurrent) setSaved({ userId, method });
    });
    return () => {
      isCurrent = false;
    };
  }, [userId]);

  return saved?.userId === userId ? saved : undefined;
}
