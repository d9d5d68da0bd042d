import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

const readStatus = () => AppState.currentState;

/** Whether the app is "active", in the "background" or, on iOS, "inactive" on its way there. */
export const useAppStateStatus = () => useSyncExternalStore(subscribe, readStatus);
