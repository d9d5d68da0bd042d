import { deleteApp, initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  inMemoryPersistence,
  initializeAuth,
  signInAnonymously,
  signInWithCustomToken,
} from 'firebase/auth';
import { expect, onTestFinished, test } from 'vitest';
import { startSandbox } from '../startSandbox';

const CALLBACK_URL = 'orv://auth/vipps';
const KARI = '+4790000001';

async function openSandbox() {
  const { url, stop } = await startSandbox({});
  const app = initializeApp({ projectId: 'orv', apiKey: 'sandbox', appId: 'sandbox' });
  const auth = initializeAuth(app, { persistence: inMemoryPersistence });
  connectAuthEmulator(auth, url, { disableWarnings: true });
  onTestFinished(async () => {
    await deleteApp(app);
    stop();
  });
  const api = `${url}/operator-api`;
  const post = (path: string, content: object) =>
    fetch(api + path, { method: 'POST', body: JSON.stringify(content) });
  return { url, api, auth, post };
}

test('a phone number leads to its owner, after a code that is not guessed', async () => {
  const { api, auth, post } = await openSandbox();
  const verify = (code: string) => post('/identity/v1/sms/verify', { phoneNumber: KARI, code });
  const readError = async (response: Response) => [response.status, (await response.json()).error_code];

  expect(await readError(await post('/identity/v1/sms', { phoneNumber: '+4712' }))).toEqual([
    400,
    'BAD_REQUEST',
  ]);
  expect(await readError(await verify('123456'))).toEqual([400, 'NOT_FOUND']);
  expect((await post('/identity/v1/sms', { phoneNumber: KARI, language: 'nb' })).ok).toBe(true);
  for (let guess = 0; guess < 5; guess++) {
    expect(await readError(await verify('000000'))).toEqual([400, 'INVALID_CODE']);
  }
  expect((await verify('123456')).status).toBe(429);

  await post('/identity/v1/sms', { phoneNumber: KARI });
  const { user } = await signInWithCustomToken(auth, await (await verify('123456')).text());
  expect(user).toMatchObject({ phoneNumber: KARI, isAnonymous: false });
  const { token, claims } = await user.getIdTokenResult();
  expect(claims).toMatchObject({
    sub: user.uid,
    customer_number: expect.any(Number),
    abt_id: `ORV:CustomerAccount:${user.uid}`,
  });
  const profile = await fetch(`${api}/profile/v1`, { headers: { authorization: `Bearer ${token}` } });
  expect(await profile.json()).toMatchObject({ firstName: 'Kari' });
  expect((await fetch(`${api}/profile/v1`)).status).toBe(401);
});

test('claims that come late are there after a refresh', async () => {
  const { url, auth } = await openSandbox();
  await fetch(`${url}/sandbox/late-claims`, { method: 'PUT', body: 'true' });
  const { user } = await signInAnonymously(auth);
  expect((await user.getIdTokenResult()).claims).not.toHaveProperty('customer_number');
  expect((await user.getIdTokenResult(true)).claims).toHaveProperty('customer_number');
});

test('the Vipps page answers in four ways, and its code lets in once', async () => {
  const { api, auth, post } = await openSandbox();
  const path = `/identity/v1/vipps/authorization-url?callbackUrl=${CALLBACK_URL}`;
  const address = await (await fetch(api + path)).text();
  const page = await (await fetch(`${address}&state=s1&nonce=n1`)).text();
  const links = Array.from(
    page.matchAll(/href="([^"]+)"/g),
    ([, link]) => new URL(link!.replaceAll('&amp;', '&')),
  );
  const answers = links.map(({ searchParams }) => searchParams.get('error') ?? searchParams.get('state'));
  expect(answers).toEqual(['s1', 's1-', 'access_denied', 'outdated_app_version']);
  expect(links[0]!.href).toMatch(`${CALLBACK_URL}?code=`);

  const exchange = (nonce: string) =>
    post(`/identity/v1/vipps/user-custom-token?callbackUrl=${CALLBACK_URL}`, {
      state: 's1',
      nonce,
      authorizationCode: links[0]!.searchParams.get('code'),
    });
  const answer = await exchange('n1');
  const { user } = await signInWithCustomToken(auth, await answer.text());
  expect(user.phoneNumber).toBe(KARI);
  expect((await exchange('n1')).status).toBe(400);
});
