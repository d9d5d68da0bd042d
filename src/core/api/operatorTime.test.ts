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

/** Each start loads the app anew. */
async function startApp(now: number) {
  vi.resetModules();
  vi.setSystemTime(now);
  const clock = await import('./operatorTime');
  await clock.restoreOperatorTime();
  return clock;
}

const DAY_MS = 86_400_000;

test.each([
  { clock: 'is still ten minutes fast', fastMs: 600_000, isStill: true, restoredMs: 600_000 - 999 },
  { clock: 'was ten minutes fast until now', fastMs: 600_000, isStill: false, restoredMs: 600_000 - 999 },
  { clock: 'was hours fast until now', fastMs: 7_200_000, isStill: false, restoredMs: 0 },
])(
  'until it is told, a start goes by the last time that it knew, and doubts it, if the clock $clock',
  async (example) => {
    const { fastMs, isStill, restoredMs } = example;
    const first = await startApp(NOON + fastMs);
    first.setOperatorTime(at(NOON), Date.now());

    const now = NOON + DAY_MS;
    const next = await startApp(isStill ? now + fastMs : now);
    // An old answer tells nothing, nor does one that has slept with the phone.
    next.setOperatorTime(at(NOON), 0);
    next.setOperatorTime(at(NOON), Date.now() - DAY_MS);
    expect(Date.now() - next.getOperatorTime()).toBe(restoredMs);
    expect(next.isOperatorTimeInDoubt()).toBe(true);

    next.setOperatorTime(at(now), Date.now());
    expect(next.isOperatorTimeInDoubt()).toBe(false);
    const last = await startApp(Date.now() + DAY_MS);
    expect(Math.abs(last.getOperatorTime() - now - DAY_MS)).toBeLessThan(1000);
    expect(last.isOperatorTimeInDoubt()).toBe(isStill);
  },
);

const HOUR_MS = DAY_MS / 24;

test.each([
  { clock: 'is still an hour slow', fastMs: -HOUR_MS, isStill: true },
  { clock: 'is still a day fast', fastMs: DAY_MS, isStill: true },
  { clock: 'was ten minutes fast until now', fastMs: 600_000, isStill: false },
  { clock: 'was three hours slow until now', fastMs: -3 * HOUR_MS, isStill: false },
])('soon after the last answer a start knows the time, though the clock $clock', async (example) => {
  const { fastMs, isStill } = example;
  const first = await startApp(NOON + fastMs);
  for (const now of [NOON, NOON + DAY_MS]) {
    vi.setSystemTime(now + fastMs);
    first.setOperatorTime(at(now), Date.now());
  }
  const now = NOON + DAY_MS + 300_000;
  const { getOperatorTime, isOperatorTimeInDoubt } = await startApp(isStill ? now + fastMs : now);
  expect(Math.abs(getOperatorTime() - now)).toBeLessThan(1000);
  expect(isOperatorTimeInDoubt()).toBe(true);
});

test.each([600_000, 3 * HOUR_MS])(
  'a clock that was %i ms fast, and has been seen to be set right, stays trusted',
  async (fastMs) => {
    const first = await startApp(NOON + fastMs);
    first.setOperatorTime(at(NOON), Date.now());
    await startApp(NOON + fastMs / 2);
    const { getOperatorTime, isOperatorTimeInDoubt } = await startApp(NOON + fastMs * 1.5);
    expect(getOperatorTime()).toBe(Date.now());
    expect(isOperatorTimeInDoubt()).toBe(true);
  },
);
