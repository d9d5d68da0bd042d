/** Old browsers, and pages without encryption, have no locks. */
const locks = navigator.locks as LockManager | undefined;

export const runInOneWindow = <Result>(name: string, task: () => Promise<Result>): Promise<Result> =>
  locks ? locks.request(name, task) : task();
