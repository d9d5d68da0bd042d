const TIMEOUT_MS = 15_000;

export type TimeoutRequest = {
  /** Whether the time ran out. Tells a time-out from a cancellation, see `getHttpErrorType`. */
  didTimeout: boolean;
  signal: AbortSignal;
  start: () => void;
  clear: () => void;
  abort: () => void;
};

/** Ends one request after 15 seconds. Once aborted it stays so: take a new one for each request. */
export function createTimeoutRequest(): TimeoutRequest {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const timeoutRequest: TimeoutRequest = {
    didTimeout: false,
    signal: controller.signal,
    start: () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        timeoutRequest.didTimeout = true;
        controller.abort();
      }, TIMEOUT_MS);
    },
    clear: () => clearTimeout(timer),
    abort: () => controller.abort(),
  };
  return timeoutRequest;
}

/**
 * A new one at every draw. Effects and event handlers call `createTimeoutRequest`.
 * @unused
 */
export const useTimeoutRequest = createTimeoutRequest;
