import { Platform } from 'react-native';

/** Android's inset leaves the labels too close to the edge. */
export const tabBarExtraPadding = Platform.OS === 'android' ? 12 : 0;
