import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { lazyScreen } from './lazyScreen';

const load = () => import('./laterScreens');

/** A screen that is no part of the app's first script. */
export const laterScreen = <Name extends keyof Awaited<ReturnType<typeof load>>>(name: Name) =>
  lazyScreen<any>(async () => (await load())[name]);

/** Fetches them before anybody opens one. */
export const loadLaterScreens = () => void load().catch(notifyBugsnag);
