const SECOND_TRY_MS = 3000;

/** Loads again and again until it succeeds, for instance when the phone has a connection again. */
export const keepTrying = <Result>(
  load: () => Promise<Result>,
  onFailure?: (error: unknown) => void,
): Promise<Result> =>
  load().catch(async (error: unknown) => {
    onFailure?.(error);
    await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_MS));
    return keepTrying(load, onFailure);
  });
