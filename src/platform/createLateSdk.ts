const FIRST_SCREEN_MS = 2000;

/**
 * An outside service whose code arrives once the first screen stands. Until then what is asked of it
 * waits in line, and its failures never reach the app.
 */
export function createLateSdk<Sdk>(load: () => Promise<Sdk>) {
  let sdk: Promise<Sdk> | undefined;
  return (use: (sdk: Sdk) => unknown) => {
    sdk ??= new Promise((resolve) => setTimeout(resolve, FIRST_SCREEN_MS)).then(load);
    sdk.then(use).catch(() => undefined);
  };
}
