import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { Platform } from 'react-native';

// A level lies between 0 and 1.

const isAndroid = Platform.OS === 'android';

/** Android keeps its own level, which it can't always tell, below the one that an app wishes. */
export const getBrightness = async () => (isAndroid ? 0 : getBrightnessAsync());

export const setBrightness = setBrightnessAsync;

/** Gives back what `getBrightness` has told. */
export const restoreBrightness = (level: number) =>
  isAndroid ? restoreSystemBrightnessAsync() : setBrightnessAsync(level);
