/** How long the next user has to wait for the tasks, at most. */
const FAREWELL_MS = 5000;

const farewells = new Set<() => Promise<void>>();

/** Runs a task before each change of user, while the old login is still valid. Returns a function that stops it. */
export function beforeUserChange(farewell: () => Promise<void>) {
  farewells.add(farewell);
  return () => void farewells.delete(farewell);
}

export const sayFarewell = () =>
  Promise.race([
    Promise.all([...farewells].map((farewell) => farewell().catch(() => undefined))),
    new Promise((resolve) => setTimeout(resolve, FAREWELL_MS)),
  ]);
