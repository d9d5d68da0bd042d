import { z } from 'zod';
import { readAnswer } from '@/core/api/readAnswer';
import { post } from '@/core/api/requests';
import type { Language } from '@/core/translations/commons';

/** Has the operator send a code. */
export const authenticateWithSms = (phoneNumber: string, language: Language) =>
  post('/identity/v1/sms', { phoneNumber, language });

/** Gives the custom token to sign in with. */
export const verifySms = async (phoneNumber: string, code: string, signal: AbortSignal) =>
  readAnswer(z.string().min(1), await post('/identity/v1/sms/verify', { code, phoneNumber }, { signal }));
