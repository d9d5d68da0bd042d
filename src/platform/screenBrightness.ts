import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { Platform } from 'react-native';

// A level lies between 0 and 1.

const isAndroid = Platform.OS === 'android';

/** Android remembers its own level, and can't always tell it, so it is not read there. */
export const getBrightness = async () => (isAndroid ? 0 : getBrightnessAsync());

export const setBrightness = setBrightnessAsync;

/** Takes the level that `getBrightness` gave. */
export const restoreBrightness = (level: number) =>
  isAndroid ? restoreSystemBrightnessAsync() : setBrightnessAsync(level);
