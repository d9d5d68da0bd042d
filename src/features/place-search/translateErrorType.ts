/*
 * Maps an HTTP error type to one of two messages: a timeout is worded as a network error, any
 * other type gets the default text, and the caller's `t` picks the language.
 */
import type { HttpErrorType } from '@/core/api/httpErrors';
import type { TranslatedText } from '@/core/translations/commons';
import { LocationSearchTexts } from './LocationSearchTexts';

const { networkError, defaultError } = LocationSearchTexts.messages;

/** Tells the traveller why a search failed. */
export const translateErrorType = (errorType: HttpErrorType, t: (text: TranslatedText) => string) =>
  t(errorType === 'network-error' || errorType === 'timeout' ? networkError : defaultError);
