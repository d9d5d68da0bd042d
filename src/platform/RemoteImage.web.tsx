import type { ComponentProps } from 'react';
import { Image } from 'react-native';
import type * as phone from './RemoteImage';

export const RemoteImage = ({ uri, size, style }: ComponentProps<typeof phone.RemoteImage>) => (
  <Image source={{ uri }} resizeMode="contain" style={[{ width: size, height: size }, style]} />
);
