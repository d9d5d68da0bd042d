import type { GestureResponderEvent } from 'react-native';

/** A press that follows another one within this time may be the second half of a double press. */
export const DOUBLE_PRESS_MS = 300;

/** When a press was made, which is long before a slow phone deals with it. Browsers spell it otherwise. */
export const getPressTime = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.timestamp || (nativeEvent as unknown as Event).timeStamp || performance.now();
