import { useIsFocused } from '@react-navigation/native';
import { useAppStateStatus } from './useAppStateStatus';

/** Whether the traveller can see the screen: it is the topmost one, and the app is in front. */
export function useIsFocusedAndActive() {
  const isFocused = useIsFocused();
  const appState = useAppStateStatus();
  return isFocused && appState === 'active';
}
