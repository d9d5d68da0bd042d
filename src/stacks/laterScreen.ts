import { lazyScreens } from './lazyScreen';

const { lazyScreen, load } = lazyScreens(() => import('./laterScreens'));

/** A screen that is no part of the app's first script. */
export const laterScreen = lazyScreen;

/** Fetches them before anybody opens one, once the first screen is drawn. */
export const loadLaterScreens = () => void setTimeout(load);
