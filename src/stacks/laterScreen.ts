import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { lazyScreen } from './lazyScreen';

type LaterScreens = typeof import('./laterScreens');
let screens: LaterScreens | undefined;
const load = async () => (screens = await import('./laterScreens'));

/** A screen that is no part of the app's first script. */
export const laterScreen = <Name extends keyof LaterScreens>(name: Name) =>
  lazyScreen<any>(
    async () => (await load())[name],
    () => screens?.[name],
  ) as LaterScreens[Name];

/** Fetches them before anybody opens one, once the first screen is drawn. */
export const loadLaterScreens = () => void setTimeout(() => load().catch(notifyBugsnag));
