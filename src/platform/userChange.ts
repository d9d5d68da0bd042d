/** How long the next user waits at most. */
const FAREWELL_MS = 5000;

const farewells = new Set<() => Promise<void>>();

/** Does something before another user takes over, while the login of this one still counts. Returns what ends that. */
export function beforeUserChange(farewell: () => Promise<void>) {
  farewells.add(farewell);
  return () => void farewells.delete(farewell);
}

export const sayFarewell = () =>
  Promise.race([
    Promise.all([...farewells].map((farewell) => farewell().catch(() => undefined))),
    new Promise((resolve) => setTimeout(resolve, FAREWELL_MS)),
  ]);
