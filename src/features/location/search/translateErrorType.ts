import type { HttpErrorType } from '@/core/api/httpErrors';
import { LocationSearchTexts } from '@/core/translations/LocationSearchTexts';
import type { TranslatedText } from '@/core/translations/commons';

const { networkError, defaultError } = LocationSearchTexts.messages;

/** Tells the traveller why a search failed. */
export const translateErrorType = (errorType: HttpErrorType, t: (text: TranslatedText) => string) =>
  t(errorType === 'network-error' || errorType === 'timeout' ? networkError : defaultError);
