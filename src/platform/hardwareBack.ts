import { BackHandler } from 'react-native';

/** Android's back button or gesture. The handler returns true when it has dealt with it. Returns what ends it. */
export function followHardwareBack(onBack: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => subscription.remove();
}
