import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { SvgUri } from 'react-native-svg';

interface RemoteImageProps {
  uri: string;
  /** Of both sides. */
  size: number;
  style?: StyleProp<ImageStyle>;
}

/** A picture from an address, fitted into a square. The phone draws vector drawings with a component of their own. */
export const RemoteImage = ({ uri, size, style }: RemoteImageProps) =>
  uri.endsWith('.svg') ? (
    <SvgUri uri={uri} width={size} height={size} style={style} />
  ) : (
    <Image source={{ uri }} resizeMode="contain" style={[{ width: size, height: size }, style]} />
  );
