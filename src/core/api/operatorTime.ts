/** How far the operator's clock is ahead of the phone's. */
let aheadMs = 0;

/** In epoch milliseconds: the phone's time, set right by what the operator's answers told. */
export const getOperatorTime = () => Date.now() + aheadMs;

/**
 * Answers tell the time in whole seconds, and are under way for a while, or sleep with the phone. The clock is set only
 * as far as it can't be right, so that it never jumps to and fro. `askedAt` is 0 where nobody knows it.
 */
export function setOperatorTime(date: unknown, askedAt: number) {
  const answeredAt = Date.now();
  const earliest = Date.parse(String(date));
  // Somebody may have set the phone's clock back meanwhile.
  if (Number.isNaN(earliest) || answeredAt < askedAt) return;
  aheadMs = Math.min(Math.max(aheadMs, earliest - answeredAt), earliest + 999 - askedAt);
}
