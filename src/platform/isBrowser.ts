/** For the few small differences that don't deserve a file of their own. */
export const isBrowser = process.env.EXPO_OS === 'web';
