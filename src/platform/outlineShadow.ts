import type { ViewStyle } from 'react-native';

/** Lets a shadow follow what stands in a view, and not the view's edges. The phone's own do so already. */
export const toOutlineShadow = (shadow: ViewStyle) => shadow;
