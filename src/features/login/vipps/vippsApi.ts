import { z } from 'zod';
import { readAnswer } from '@/core/api/readAnswer';
import { get, post } from '@/core/api/requests';

/** Where Vipps sends the traveller back to. */
export const VIPPS_CALLBACK_URL = 'orv://auth/vipps';

const createPath = (request: string) => `/identity/v1/vipps/${request}?callbackUrl=${VIPPS_CALLBACK_URL}`;

/** The login page of Vipps. Its address ends in a query that can be added to. */
export const getAuthorizationUrl = async (signal?: AbortSignal) =>
  readAnswer(z.url(), await get(createPath('authorization-url'), { signal }));

interface Authorization {
  state: string;
  nonce: string;
  authorizationCode: string;
}

/** Gives the custom token to sign in with. */
export const createUserCustomToken = async (authorization: Authorization, signal?: AbortSignal) =>
  readAnswer(z.string().min(1), await post(createPath('user-custom-token'), authorization, { signal }));
