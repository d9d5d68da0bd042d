import { storage } from '@/core/storage/storage';
import { openInAppBrowser } from '@/platform/inAppBrowser';
import { randomUuid } from '@/platform/randomUuid';
import { createUserCustomToken, getAuthorizationUrl } from './vippsApi';

const STATE_KEY = 'vipps_state';
const NONCE_KEY = 'vipps_nonce';

export const generateState = () => storeNewSecret(STATE_KEY);
export const generateNonce = () => storeNewSecret(NONCE_KEY);

async function storeNewSecret(key: string) {
  const secret = randomUuid();
  await storage.set(key, secret);
  return secret;
}

/** Opens the login page of Vipps. Rejects when the operator can't say where that is, or the signal aborts first. */
export async function authorizeUser(setIsBusy: (isBusy: boolean) => void, signal?: AbortSignal) {
  const state = await generateState();
  const nonce = await generateNonce();
  const address = await getAuthorizationUrl(signal);
  setIsBusy(false);
  void openInAppBrowser(`${address}&state=${state}&nonce=${nonce}`, { dismissButton: 'cancel' });
}

/** Whether an answer belongs to the login that this phone began last. Others may have sent the link. */
export async function isOwnState(state: string | null) {
  const ownState = await storage.get(STATE_KEY);
  return !!ownState && state === ownState;
}

/** Trades the code from Vipps for the token that logs the traveller in. */
export async function getOrCreateVippsUserCustomToken(authorizationCode: string, signal?: AbortSignal) {
  const state = await storage.get(STATE_KEY);
  const nonce = await storage.get(NONCE_KEY);
  if (!state || !nonce) throw new Error('unknown_error');
  return createUserCustomToken({ state, nonce, authorizationCode }, signal);
}

/** An answer can be used once. */
export async function forgetAuthorization() {
  await storage.set(STATE_KEY, '');
  await storage.set(NONCE_KEY, '');
}
