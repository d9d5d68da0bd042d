import * as SplashScreen from 'expo-splash-screen';

/** Keeps the picture of the starting app until `hideSplash`. */
export function keepSplash() {
  SplashScreen.setOptions({ fade: true });
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
}

export const hideSplash = () => SplashScreen.hide();
