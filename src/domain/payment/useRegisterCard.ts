import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useSingleMutation } from '@/core/api/useSingleMutation';
import { closeInAppBrowser, openInAppBrowser } from '@/platform/inAppBrowser';
import { addPaymentMethod, cancelRecurringPayment } from './recurringPaymentsApi';
import { LIST_RECURRING_PAYMENTS_QUERY_KEY } from './useListRecurringPaymentsQuery';
import { useOnRecurringPaymentReceived } from './useOnRecurringPaymentReceived';

const RETURN_URL = 'orv://payment-method-callback';

/**
 * Lets the traveller store a card on the page of the card terminal. `useListRecurringPaymentsQuery`
 * lists it as soon as it is stored.
 */
export function useRegisterCard() {
  const queryClient = useQueryClient();
  const [awaitedId, setAwaitedId] = useState<number>();
  const [isTerminalOpen, setIsTerminalOpen] = useState(false);
  const cancelling = useMutation({
    mutationKey: ['cancelRecurringPayment'],
    mutationFn: cancelRecurringPayment,
  });
  const refetchCards = () => queryClient.invalidateQueries({ queryKey: [LIST_RECURRING_PAYMENTS_QUERY_KEY] });

  useOnRecurringPaymentReceived({
    recurringPaymentId: awaitedId,
    callback: () => {
      // Another page may have been opened since: a purchase that is being paid for.
      if (isTerminalOpen) closeInAppBrowser();
      void refetchCards();
    },
  });

  const registration = useSingleMutation({
    mutationFn: async () => {
      const { recurring_payment_id, terminal_url } = await addPaymentMethod(RETURN_URL);
      setAwaitedId(recurring_payment_id);
      setIsTerminalOpen(true);
      const returnedTo = await openInAppBrowser(terminal_url, {
        dismissButton: 'cancel',
        returnUrl: RETURN_URL,
      });
      setIsTerminalOpen(false);
      const outcome = readOutcome(returnedTo);
      if (outcome?.code === 'OK') await refetchCards();
      if (outcome?.code === 'Cancel') cancelling.mutate(outcome.id);
    },
  });

  return {
    /** Does nothing while the terminal is open. */
    registerCard: () => registration.mutate(),
    /** The terminal could not be opened. */
    hasRegistrationFailed: registration.isError,
    /** A registration that the traveller gave up could not be taken back. */
    hasCancelFailed: cancelling.isError,
  };
}

/** Nothing without the number of a card: a closed page leads nowhere. */
function readOutcome(url = '') {
  const query = new URLSearchParams(url.split('?')[1]);
  const id = query.get('recurring_payment_id') ?? '';
  return /^[1-9]\d*$/.test(id) ? { id: Number(id), code: query.get('response_code') } : undefined;
}
