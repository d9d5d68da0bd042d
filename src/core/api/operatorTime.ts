import { storage } from '@/core/storage/storage';
import { ONE_MINUTE_MS, ONE_SECOND_MS } from '@/core/utils/timeConstants';

const STORAGE_KEY = '@ORV_operator_clock';
/** Inspectors may refuse a travel token's code when the time in it is wrong by more. */
const TOLERANCE_MS = 30 * ONE_SECOND_MS;
/** A clock that is wrong by hours is soon put right by its owner. */
const MOST_TO_RESTORE_MS = 30 * ONE_MINUTE_MS;

/** How far the operator's clock is ahead of the phone's. */
let aheadMs = 0;
/** The same, as the phone has stored it, and when it did so by its own clock. */
let stored = { aheadMs: 0, at: 0 };
let isInDoubt = false;

/** The operator's time in epoch milliseconds, as far as its answers have told it. */
export const getOperatorTime = () => Date.now() + aheadMs;

/** Whether the phone's clock was wrong in the last run, and no answer has told yet if it has been set since. */
export const isOperatorTimeInDoubt = () => isInDoubt;

/** For a start without a network: a phone whose clock is wrong mostly stays so. */
export async function restoreOperatorTime() {
  const [lastAheadMs = 0, at = 0] = (await storage.get(STORAGE_KEY))?.split(' ').map(Number) ?? [];
  stored = { aheadMs: lastAheadMs, at };
  const errorMs = Math.abs(lastAheadMs);
  isInDoubt = errorMs > TOLERANCE_MS;
  // Soon after the last answer a clock that has been set right stands before it, or beyond it by at least its error.
  const passedMs = Date.now() - at;
  // Later nobody could tell, so it is noted.
  if (passedMs < 0) void storage.set(STORAGE_KEY, `${lastAheadMs} Infinity`);
  else if (errorMs < MOST_TO_RESTORE_MS || passedMs < errorMs) aheadMs = lastAheadMs;
}

/**
 * Learns the time from the `date` of an answer. It has whole seconds only, and is a little old when the answer arrives.
 * So the clock is corrected only when it is certainly wrong, and no further than necessary: otherwise each answer would
 * make it jump. `askedAt` is when the request was sent, or 0 when that is unknown.
 */
export function setOperatorTime(date: unknown, askedAt: number) {
  const answeredAt = Date.now();
  const earliest = Date.parse(String(date));
  // Somebody may have set the phone's clock back meanwhile.
  if (Number.isNaN(earliest) || answeredAt < askedAt) return;
  aheadMs = Math.min(Math.max(aheadMs, earliest - answeredAt), earliest + 999 - askedAt);
  // An answer that may be old can't tell, nor one that has slept with the phone.
  if (answeredAt - askedAt < TOLERANCE_MS) isInDoubt = false;
  const isWrong = Math.abs(aheadMs) > TOLERANCE_MS;
  const isOld = Math.abs(answeredAt - stored.at) > TOLERANCE_MS;
  if (isInDoubt || (aheadMs === stored.aheadMs && !(isWrong && isOld))) return;
  stored = { aheadMs, at: answeredAt };
  void storage.set(STORAGE_KEY, `${aheadMs} ${answeredAt}`);
}
