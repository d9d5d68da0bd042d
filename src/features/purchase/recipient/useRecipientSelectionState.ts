/*
 * Joins the recipient reducer to the saved recipients and the account lookup. Changes from the
 * form go through change, and submit either hands over the saved recipient at once or checks the
 * typed one and looks up its account. Failures come back into the same state as an error code.
 */
import { useReducer } from 'react';
import { useFetchOnBehalfOfAccountsQuery } from '@/domain/profile/useFetchOnBehalfOfAccountsQuery';
import type { TicketRecipient } from '@/domain/ticketing/types';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import {
  type RecipientError,
  type RecipientSelectionAction,
  checkNewRecipient,
  initialRecipientSelection,
  recipientSelectionReducer,
} from './recipientSelection';
import { useGetAccountIdByPhoneMutation } from './useGetAccountIdByPhoneMutation';

/** Hands over whoever gets the ticket once the operator knows them. */
export function useRecipientSelectionState(onChosen: (recipient: TicketRecipient) => void) {
  const { data: savedRecipients } = useFetchOnBehalfOfAccountsQuery({ enabled: true });
  const [state, dispatch] = useReducer(recipientSelectionReducer, initialRecipientSelection);
  const lookUp = useGetAccountIdByPhoneMutation();

  // The reset also detaches the hook from a lookup still running, so the callbacks given to mutate
  // don't fire for it. Typing during a lookup therefore cancels its effect, though not the
  // request. Typing is left unanimated.
  function change(action: RecipientSelectionAction) {
    // The answer would be about somebody else.
    lookUp.reset();
    const isTyping = ['SET_PREFIX', 'SET_PHONE', 'SET_NAME'].includes(action.type);
    if (!isTyping) animateNextChange();
    dispatch(action);
  }
  const fail = (error: RecipientError) => change({ type: 'SET_ERROR', error });

  function submit() {
    if (state.recipient) return onChosen(state.recipient);
    const newRecipient = checkNewRecipient(state, savedRecipients);
    // A string is an error code; past this line newRecipient is an object with a phone number.
    if (typeof newRecipient === 'string') return fail(newRecipient);
    // Has to come before mutate: change resets the lookup, and in the other order it would drop
    // the one just started.
    change({ type: 'SET_ERROR', error: undefined });
    lookUp.mutate(newRecipient.phoneNumber, {
      onSuccess: (accountId) =>
        accountId ? onChosen({ accountId, ...newRecipient }) : fail('no_associated_account'),
      onError: () => fail('unknown_error'),
    });
  }

  return { state, change, submit, isLookingUp: lookUp.isPending };
}
