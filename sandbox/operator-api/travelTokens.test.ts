/*
 * Runs travel tokens through a real sandbox over HTTP: the phone's side goes through the
 * operator's API, the inspector's through the control door. Each test starts its own sandbox, so
 * tokens and counted moves do not leak between tests.
 */
import { createHmac } from 'node:crypto';
import { expect, onTestFinished, test } from 'vitest';
import { startSandbox } from '../startSandbox';
import { type LoggedIn, logIn } from '../testing/logIn';

const KARI = '+4790000001';
/** Uses a travel card, and has another phone. */
const PER = '+4790000007';

interface Token {
  tokenId: string;
  key: string;
}

/**
 * Builds what `readSignature` takes apart: `id.time.action`, then a dot and the HMAC of that text
 * in hex. Any difference in the format makes the signature count as nobody's.
 */
const sign = ({ tokenId, key }: Token, time = Date.now()) => {
  const content = `${tokenId}.${time}.TOKEN_ACTION_TICKET_INSPECTION`;
  return `${content}.${createHmac('sha256', key).update(content).digest('hex')}`;
};

async function openSandbox() {
  const { url, stop } = await startSandbox({});
  onTestFinished(stop);
  // The content is always sent as JSON, so a plain string such as a code arrives in quotes, as
  // `readWish` expects.
  const tellDoor = (method: string, path: string, content: unknown) =>
    fetch(`${url}/sandbox/${path}`, { method, body: JSON.stringify(content) });
  const inspect = async (code: string) => (await tellDoor('POST', 'inspections', code)).json();
  return { url, tellDoor, inspect };
}

/** Asks as somebody who may hold a token. */
const createPhone = ({ call }: LoggedIn) => {
  // Content decides the method: `{}` is enough for a POST, and undefined makes it a GET.
  const ask = async (path: string, content?: object, holder?: Token) => {
    const headers = holder && { 'orv-signed-token': sign(holder) };
    return (await call(content ? 'POST' : 'GET', `tokens/v4/${path}`, content, headers)).json();
  };
  const begin = async (): Promise<Token> =>
    (await ask('init', { name: 'Phone', deviceInfo: { osVersion: '15' } })).pendingTokenDetails;
  return { ask, begin };
};

test('a token counts once it is active, and its successor once that is complete', async () => {
  const { url, inspect } = await openSandbox();
  const { ask, begin } = createPhone(await logIn(url, KARI));
  const token = await begin();
  // The signature is genuine here, but the token is still pending.
  expect(await inspect(sign(token))).toMatchObject({ isGood: false });
  expect(await ask('list', undefined, token)).toEqual({ tokenError: 'not-found' });

  const first = await ask('activate', token);
  expect(await ask('activate', token)).toEqual(first);
  expect(await inspect(sign(token))).toMatchObject({ isGood: true, token: { name: 'Phone' } });
  // Two minutes is beyond the 60 seconds that a code lives.
  expect(await inspect(sign(token, Date.now() - 120_000))).toMatchObject({ reason: 'The code is too old' });
  expect(await inspect(sign({ ...token, key: 'guessed' }))).toMatchObject({ isGood: false });

  const { pendingTokenDetails: next } = await ask('renew', {}, token);
  // The successor remembers whom it replaces, so activating it without the old token is refused.
  expect(await ask('activate', next)).toEqual({ tokenError: 'not-found' });
  const withNewSystem = { ...next, deviceInfo: { osVersion: '16' } };
  const completed = await ask('complete', withNewSystem, token);
  // The old token is removed by now, yet its signature must still be accepted for the repeated
  // call to get the same answer.
  expect(await ask('complete', withNewSystem, token)).toEqual(completed);
  expect(await inspect(sign(token))).toMatchObject({ isGood: false });
  expect(await inspect(sign(next))).toMatchObject({ isGood: true });
  const { tokens } = await ask('list', undefined, next);
  expect(tokens).toMatchObject([{ id: next.tokenId, osVersion: '16' }]);
});

test('nobody reaches the tokens of somebody else', async () => {
  const { url } = await openSandbox();
  const kari = createPhone(await logIn(url, KARI));
  const per = createPhone(await logIn(url, PER));
  const token = await kari.begin();
  expect(await per.ask('activate', token)).toEqual({ tokenError: 'not-found' });
  await kari.ask('activate', token);
  // Per signs with Kari's token here, so the signature itself is genuine and only the account
  // differs.
  for (const [path, content] of [['list'], ['renew', {}], ['remove', token]] as const) {
    expect(await per.ask(path, content, token)).toEqual({ tokenError: 'not-found' });
  }
});

test('inspection moves four times a month, and one token at a time counts', async () => {
  const { url, tellDoor, inspect } = await openSandbox();
  const { ask, begin } = createPhone(await logIn(url, PER));
  const phone = await begin();
  await ask('activate', phone);
  // Per already has a token that counts, so a newly activated one does not take over.
  expect(await inspect(sign(phone))).toMatchObject({ reason: 'Another token counts in inspection' });

  const { tokens } = await ask('list', undefined, phone);
  const [card, tablet] = tokens;
  // The card counts from the start, so the first move to it is free. Tablet, card and tablet make
  // three, and the phone below is the fourth and last.
  for (const { id } of [card, tablet, card, tablet]) await ask('toggle', { tokenId: id });
  const moved = await ask('toggle', phone);
  // Tokens are listed in the order they were added: card, tablet, phone.
  expect(
    moved.tokens.map(({ allowedActions }: { allowedActions: string[] }) => allowedActions.length),
  ).toEqual([0, 0, 1]);
  expect(await inspect(sign(phone))).toMatchObject({ isGood: true });
  expect(await ask('toggle/details')).toEqual({ toggleMaxLimit: 4, toggledCount: 4 });
  expect(await ask('toggle', { tokenId: card.id })).toEqual({ message: 'No moves left this month' });

  // This sets `validTo` to 0 but leaves the token active, hence `must-be-renewed` and not
  // `not-found`.
  await tellDoor('PUT', `travel-tokens/${phone.tokenId}`, 'expired');
  expect(await ask('list', undefined, phone)).toEqual({ tokenError: 'must-be-renewed' });
});
