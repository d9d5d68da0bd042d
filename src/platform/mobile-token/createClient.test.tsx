import { expect, onTestFinished, test, vi } from 'vitest';
import { createClient } from './createClient';
import { RemoteTokenStateError } from './tokenErrors';
import type { Token, TokenIssuer, TokenStore } from './types';

const TRACE_ID = 'trace';

/** A phone whose app can be started again. The issuer counts the tokens that it makes. */
function createPhone() {
  let count = 0;
  let stored: string | undefined;
  const begin = async () => ({ tokenId: `${++count}`, key: 'secret' });
  const finish = async ({ tokenId }: { tokenId: string }) => ({ tokenId, validityStart: 0, validityEnd: 1 });
  const issuer = {
    initiateNewMobileToken: vi.fn(begin),
    activateNewMobileToken: vi.fn<TokenIssuer['activateNewMobileToken']>(finish),
    initiateMobileTokenRenewal: vi.fn(begin),
    completeMobileTokenRenewal: vi.fn<TokenIssuer['completeMobileTokenRenewal']>(finish),
  };
  const startApp = (userId = 'kari', store: Partial<TokenStore> = {}) =>
    createClient({
      tokenService: issuer,
      store: {
        read: async () => ({ isRead: true, value: stored }),
        write: async (text) => void (stored = text),
        remove: async () => void (stored = undefined),
        ...store,
      },
      getUserId: () => userId,
      getTime: () => 1000,
    });
  return { issuer, startApp };
}

type Phone = ReturnType<typeof createPhone>;

const create = (phone: Phone, userId?: string) => phone.startApp(userId).create(TRACE_ID);
const renew = async (phone: Phone) => {
  const client = phone.startApp();
  return client.renew((await client.get())!, TRACE_ID);
};

test.each([
  { what: 'new', call: 'activateNewMobileToken', ask: create, first: '1', next: '2' },
  { what: 'renewed', call: 'completeMobileTokenRenewal', ask: renew, first: '2', next: '3' },
] as const)(
  'a $what token whose answer was lost is asked for again',
  async ({ what, call, ask, first, next }) => {
    const phone = createPhone();
    if (what === 'renewed') await create(phone);
    const loseAnswer = () => phone.issuer[call].mockRejectedValueOnce(new Error('Network Error'));

    loseAnswer();
    await expect(ask(phone)).rejects.toThrow('Network Error');
    expect(await ask(phone)).toMatchObject({ tokenId: first });
    expect(await phone.startApp().getTokenIds()).toEqual([first]);

    const refused = createPhone();
    if (what === 'renewed') await create(refused);
    refused.issuer[call]
      .mockRejectedValueOnce(new Error('Network Error'))
      .mockRejectedValueOnce(new RemoteTokenStateError());
    await expect(ask(refused)).rejects.toThrow('Network Error');
    expect(await ask(refused)).toMatchObject({ tokenId: next });
  },
);

test('each start doubts a token anew whose renewal has no answer, as the clock may have been set', async () => {
  const phone = createPhone();
  await create(phone);
  phone.issuer.completeMobileTokenRenewal.mockRejectedValueOnce(new Error('Network Error'));
  const now = Date.now();
  vi.useFakeTimers({ toFake: ['Date'], now: now + 86_400_000 });
  onTestFinished(() => void vi.useRealTimers());
  await expect(renew(phone)).rejects.toThrow('Network Error');
  vi.setSystemTime(now);
  expect(await phone.startApp().get()).toMatchObject({ tokenId: '1', doubtfulSince: now });
});

test('nobody gets a token that was asked for by another user of the phone', async () => {
  const phone = createPhone();
  phone.issuer.activateNewMobileToken.mockRejectedValueOnce(new Error('Network Error'));
  await expect(create(phone)).rejects.toThrow('Network Error');
  expect(await phone.startApp('ola').getTokenIds()).toEqual([]);
  expect(await create(phone, 'ola')).toMatchObject({ tokenId: '2' });
  expect(await phone.startApp('ola').get()).toMatchObject({ tokenId: '2' });
  expect(await phone.startApp('kari').get()).toBe(undefined);
});

test('two windows of the app share a token, also a renewed one', async () => {
  const phone = createPhone();
  const [window, other] = [phone.startApp(), phone.startApp()];
  expect(await other.get()).toBe(undefined);
  const token = await window.create(TRACE_ID);
  await other.refresh();
  expect(await other.get()).toEqual(token);
  const renewed = await other.renew(token, TRACE_ID);
  await window.refresh();
  expect(await window.get()).toEqual(renewed);
});

test('a token that the phone can not store counts all the same', async () => {
  const { issuer, startApp } = createPhone();
  const client = startApp('kari', { write: async () => {} });
  const token = await client.create(TRACE_ID);
  await client.refresh();
  expect(await client.get()).toEqual(token);
  expect(issuer.initiateNewMobileToken).toHaveBeenCalledOnce();
});

test('the phone signs only with the token that it holds', async () => {
  const phone = createPhone();
  const token = await create(phone);
  const client = phone.startApp();
  expect(await client.encode(token)).toMatch(/^1\.1000\.TOKEN_ACTION_TICKET_INSPECTION\.[0-9a-f]{64}$/);
  const other: Token = { ...token, tokenId: '9' };
  await expect(client.encode(other)).rejects.toMatchObject({ resolution: 'RESET', tokenIds: ['9'] });
});
