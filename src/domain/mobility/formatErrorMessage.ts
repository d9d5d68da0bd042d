import { isAxiosError } from 'axios';
import type { TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';

/** Why a booking call failed, in the operator's own words where these are meant for people. */
export function formatErrorMessage(error: unknown, t: (text: TranslatedText) => string): string {
  const { status, data } = (isAxiosError(error) && error.response) || {};
  const isForPeople =
    typeof data === 'string' &&
    data.trim() !== '' &&
    !data.trim().startsWith('<') &&
    status !== 500 &&
    status !== 404;
  return isForPeople ? data : t(dictionary.genericErrorMsg);
}
