/** Runs a task while no other window of the app runs one of this name. On a phone there is no other. */
export const runInOneWindow = <Result>(_name: string, task: () => Promise<Result>): Promise<Result> => task();
