import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const NOON = Date.UTC(2026, 0, 1, 12);

const stored = new Map<string, string>();
const storage = {
  get: async (key: string) => stored.get(key),
  set: async (key: string, value: string) => void stored.set(key, value),
};
vi.mock('@/core/storage/storage', () => ({ storage }));

beforeEach(() => {
  vi.resetModules();
  vi.useFakeTimers({ now: NOON });
});
afterEach(() => void vi.useRealTimers());

const at = (time: number) => new Date(time).toUTCString();

test.each([
  { case: 'a phone that is right, and an answer cut off to the second', toldAt: NOON - 400, aheadMs: 0 },
  { case: 'a phone that is an hour slow', toldAt: NOON + 3_600_000, aheadMs: 3_600_000 },
  { case: 'a phone that is a day fast', toldAt: NOON - 86_400_000, aheadMs: -86_400_000 + 1199 },
  { case: 'an answer that slept with the phone', toldAt: NOON - 5000, journeyMs: 5000, aheadMs: 0 },
  {
    case: 'a phone that is ten minutes fast, and a slow answer',
    toldAt: NOON - 600_000,
    journeyMs: 20_000,
    aheadMs: -600_000 + 20_999,
  },
  { case: 'an answer without a time', toldAt: NaN, aheadMs: 0 },
])('$case', async ({ toldAt, journeyMs = 200, aheadMs }) => {
  const { getOperatorTime, setOperatorTime } = await import('./operatorTime');
  setOperatorTime(Number.isNaN(toldAt) ? undefined : at(toldAt), NOON - journeyMs);
  expect(getOperatorTime()).toBe(NOON + aheadMs);
  vi.advanceTimersByTime(5000);
  expect(getOperatorTime()).toBe(NOON + aheadMs + 5000);
});

test.each([
  { clock: 'is still ten minutes fast', startsAt: NOON + 86_400_000, aheadMs: -600_000 + 999 },
  { clock: 'has been set right', startsAt: NOON - 600_000 + 5000, aheadMs: 0 },
])('the next start knows the time before anybody has told it, if the clock $clock', async (example) => {
  const { setOperatorTime } = await import('./operatorTime');
  setOperatorTime(at(NOON - 600_000), NOON);

  vi.resetModules();
  vi.setSystemTime(example.startsAt);
  const { getOperatorTime, restoreOperatorTime } = await import('./operatorTime');
  await restoreOperatorTime();
  expect(getOperatorTime()).toBe(example.startsAt + example.aheadMs);
});
