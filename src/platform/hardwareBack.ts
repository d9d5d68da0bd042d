import { BackHandler } from 'react-native';

/** Android's back button or gesture. The handler returns true if it has dealt with it. Returns a function to stop. */
export function followHardwareBack(onBack: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => subscription.remove();
}
