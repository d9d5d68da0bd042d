/*
 * Keeps the choice of who gets a ticket as plain state, with a reducer that records choices and
 * typing and a check that judges them. The reducer validates nothing, so the state may hold half a
 * number or a name that is taken. checkNewRecipient reads that state against the saved recipients
 * and returns either recipient data or an error code. Errors are strings and recipients are
 * objects, so a caller can tell them apart with typeof.
 */
import { toE164PhoneNumber } from '@/core/utils/phoneNumbers';
import type { TicketRecipient } from '@/domain/ticketing/types';

export const MAX_RECIPIENTS = 10;
const MAX_NAME_LENGTH = 30;

export type PhoneError = 'invalid_phone' | 'phone_already_exists' | 'no_associated_account';
export type NameError = 'name_already_exists' | 'missing_recipient_name' | 'too_long_recipient_name';
export type GeneralError = 'no_recipient_selected' | 'unknown_error';
export type RecipientError = PhoneError | NameError | GeneralError;

export interface RecipientSelectionState {
  /** Whether somebody new gets the ticket. */
  settingPhone: boolean;
  /** Whether they are saved, with a name. */
  settingName: boolean;
  /** The country's calling code, without "+". */
  prefix: string;
  /**
   * Kept as typed; checkNewRecipient joins it with the prefix and normalizes it.
   */
  phone?: string;
  name?: string;
  /** The saved one who gets the ticket. */
  recipient?: TicketRecipient;
  error?: RecipientError;
}

export type RecipientSelectionAction =
  | { type: 'SELECT_RECIPIENT'; recipient?: TicketRecipient }
  | { type: 'SELECT_SEND_TO_OTHER' }
  | { type: 'SET_PREFIX'; prefix: string }
  | { type: 'SET_PHONE'; phoneNumber: string }
  | { type: 'TOGGLE_SAVE_RECIPIENT' }
  | { type: 'SET_NAME'; name: string }
  | { type: 'SET_ERROR'; error?: RecipientError };

export const initialRecipientSelection: RecipientSelectionState = {
  settingPhone: false,
  settingName: false,
  prefix: '47',
};

/** What was typed stays, for whoever chooses somebody saved and comes back. */
export function recipientSelectionReducer(
  state: RecipientSelectionState,
  action: RecipientSelectionAction,
): RecipientSelectionState {
  switch (action.type) {
    // Both flags go down here, and SELECT_SEND_TO_OTHER clears the recipient, so a saved recipient
    // and settingPhone are never set together. An action without a recipient leaves nobody chosen.
    case 'SELECT_RECIPIENT':
      return {
        ...state,
        settingPhone: false,
        settingName: false,
        recipient: action.recipient,
        error: undefined,
      };
    case 'SELECT_SEND_TO_OTHER':
      return { ...state, settingPhone: true, recipient: undefined };
    case 'SET_PREFIX':
      return { ...state, prefix: action.prefix, error: undefined };
    case 'SET_PHONE':
      return { ...state, phone: action.phoneNumber, error: undefined };
    case 'TOGGLE_SAVE_RECIPIENT':
      return { ...state, settingName: !state.settingName };
    case 'SET_NAME':
      return { ...state, name: action.name, error: undefined };
    case 'SET_ERROR':
      return { ...state, error: action.error };
  }
}

type NewRecipient = Omit<TicketRecipient, 'accountId'>;

/** Who gets the ticket, as far as can be told without asking the operator; or what is wrong. */
export function checkNewRecipient(
  { settingPhone, settingName, prefix, phone = '', name = '' }: RecipientSelectionState,
  savedRecipients: TicketRecipient[] = [],
): NewRecipient | RecipientError {
  // The first failing check decides the answer, so the number is judged before the name.
  if (!settingPhone) return 'no_recipient_selected';
  const phoneNumber = toE164PhoneNumber(prefix, phone);
  if (!phoneNumber) return 'invalid_phone';
  // Compares normalized numbers: prefix '47' with '900 00 002' becomes '+4790000002', which equals
  // a saved one however it was spaced.
  if (savedRecipients.some((saved) => saved.phoneNumber === phoneNumber)) return 'phone_already_exists';
  // A name typed earlier is ignored when the recipient is not to be saved, so even one already in
  // use does no harm here.
  if (!settingName) return { phoneNumber };
  // The match is exact, so 'ola' and 'Ola' count as different names.
  if (savedRecipients.some((saved) => saved.name === name)) return 'name_already_exists';
  if (!name) return 'missing_recipient_name';
  if (name.length > MAX_NAME_LENGTH) return 'too_long_recipient_name';
  return { name, phoneNumber };
}
