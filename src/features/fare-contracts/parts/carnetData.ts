/** A row of dots stands for so many journeys, and so does a badge beside it. */
export const CARNET_DIVIDER = 10;

/** What is drawn for a carnet: the row holds the journeys that come next, or the one under way. */
export function calculateCarnetData(
  active: boolean,
  maximumNumberOfAccesses: number,
  numberOfUsedAccesses: number,
) {
  const accessesRemaining = Math.max(0, maximumNumberOfAccesses - numberOfUsedAccesses);
  const isFullRow = accessesRemaining > 0 && accessesRemaining % CARNET_DIVIDER === 0 && !active;
  const unused = isFullRow ? CARNET_DIVIDER : accessesRemaining % CARNET_DIVIDER;
  return {
    accessesRemaining,
    badges: (accessesRemaining - unused) / CARNET_DIVIDER,
    unused,
    used: CARNET_DIVIDER - unused - Number(active),
  };
}
