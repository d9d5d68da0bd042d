const queues = new Map<string, Promise<unknown>>();

/** Runs a change of a stored value after those before it, so that none works on an old value. */
export function runInQueue<Result>(key: string, task: () => Promise<Result>): Promise<Result> {
  const before = queues.get(key) ?? Promise.resolve();
  const result = before.then(task);
  // The next task runs even if this one has failed.
  queues.set(
    key,
    result.catch(() => undefined),
  );
  return result;
}
