import { lazyScreens } from './lazyScreen';

const { lazyScreen, lazyPart, load, screenLayout } = lazyScreens(() => import('./laterScreens'));

export { screenLayout };

/** A screen that is no part of the app's first script. */
export const laterScreen = lazyScreen;

/** The same for a part of a screen. */
export const laterPart = lazyPart;

/** Fetches them before anybody opens one, once the first screen is drawn. */
export const loadLaterScreens = () => void setTimeout(load);
