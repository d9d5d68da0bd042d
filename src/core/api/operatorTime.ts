/** How far the operator's clock is ahead of the phone's. */
let aheadMs = 0;

/** The operator's time in epoch milliseconds, as far as its answers have told it. */
export const getOperatorTime = () => Date.now() + aheadMs;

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
}
