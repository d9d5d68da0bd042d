import { get, post } from '@/core/api/requests';

/** Where Vipps sends the traveller back to. */
export const VIPPS_CALLBACK_URL = 'orv://auth/vipps';

const createPath = (request: string) => `/identity/v1/vipps/${request}?callbackUrl=${VIPPS_CALLBACK_URL}`;

/** The login page of Vipps. Its address ends in a query that can be added to. */
export const getAuthorizationUrl = (signal?: AbortSignal) =>
  get<string>(createPath('authorization-url'), { signal });

interface Authorization {
  state: string;
  nonce: string;
  authorizationCode: string;
}

/** Gives the custom token to sign in with. */
export const createUserCustomToken = (authorization: Authorization, signal?: AbortSignal) =>
  post<string>(createPath('user-custom-token'), authorization, { signal });
