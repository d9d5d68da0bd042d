/** The first screen needs the SDK, which is large: it is fetched while the rest of the app gets ready. */
import('./sdk').catch(() => undefined);

export {};
