import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';

/** Another one on each phone, also when all that the old phone had stored was copied to it. */
export const readDeviceId = async () =>
  Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId();
