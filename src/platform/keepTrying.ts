const SECOND_TRY_MS = 3000;

/** What is opened without a connection is there once the phone has one. */
export const keepTrying = <Result>(load: () => Promise<Result>): Promise<Result> =>
  load().catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_MS));
    return keepTrying(load);
  });
