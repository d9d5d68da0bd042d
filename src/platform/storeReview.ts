import * as StoreReview from 'expo-store-review';
import { Platform } from 'react-native';

/** Whether this phone can ask for a review inside the app. */
export const canAskForReview = () => Platform.OS === 'ios' || Platform.OS === 'android';

/** Tells whether the question was shown. */
export async function askForReview() {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
