/** An answer that took longer may have slept with the phone: by now it is later than it says. */
const LONGEST_JOURNEY_MS = 2000;

/** How far the operator's clock is ahead of the phone's. */
let aheadMs = 0;

/** In epoch milliseconds: the phone's time, set right by what the operator's answers told. */
export const getOperatorTime = () => Date.now() + aheadMs;

/**
 * Answers tell the time in whole seconds, and are under way for a while. The clock is set only as far as it
 * can't be right, so that it never jumps to and fro.
 */
export function setOperatorTime(date: unknown, askedAt: number) {
  const answeredAt = Date.now();
  const earliest = Date.parse(String(date));
  const journeyMs = answeredAt - askedAt;
  if (Number.isNaN(earliest) || journeyMs < 0 || journeyMs > LONGEST_JOURNEY_MS) return;
  aheadMs = Math.min(Math.max(aheadMs, earliest - answeredAt), earliest + 999 - askedAt);
}
