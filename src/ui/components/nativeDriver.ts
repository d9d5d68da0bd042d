import { isBrowser } from '@/platform/isBrowser';

/** For `useNativeDriver`: a browser has no animation thread of its own. */
export const hasNativeDriver = !isBrowser;
