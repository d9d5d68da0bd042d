import { storage } from '@/core/storage/storage';

const STORAGE_KEY = '@ORV_operator_clock';

/** How far the operator's clock is ahead of the phone's. */
let aheadMs = 0;

/** The operator's time in epoch milliseconds, as far as its answers have told it. */
export const getOperatorTime = () => Date.now() + aheadMs;

/** For a start without a network: a phone whose clock is wrong mostly stays so. */
export async function restoreOperatorTime() {
  const [keptAheadMs, keptAt] = (await storage.get(STORAGE_KEY))?.split(' ').map(Number) ?? [];
  // A clock that shows an earlier time than then has been set since.
  if (keptAheadMs && keptAt && Date.now() >= keptAt) aheadMs = keptAheadMs;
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
  const lastAheadMs = aheadMs;
  aheadMs = Math.min(Math.max(aheadMs, earliest - answeredAt), earliest + 999 - askedAt);
  if (aheadMs !== lastAheadMs) void storage.set(STORAGE_KEY, `${aheadMs} ${answeredAt}`);
}
