export { Circle, G, Path, Rect, Svg } from 'react-native-svg';

/** What a drawing can be told by whoever shows it. */
export interface SvgProps {
  width?: number | string;
  height?: number | string;
  fill?: string;
  accessibilityLabel?: string;
  testID?: string;
}
