import type { ViewStyle } from 'react-native';

/** The shadow under what floats over a screen. */
export const shadows = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 8,
  elevation: 8,
} satisfies ViewStyle;
