import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { RemoteImage } from '@/platform/RemoteImage';

interface Props {
  logoUrl?: string;
  /** Stands in while logos are switched off, and for operators without one. */
  fallback?: ReactElement;
  logoSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** The logo of an operator. */
export function BrandingImage({ logoUrl, fallback, logoSize = 50, style }: Props) {
  const { enable_vehicle_operator_logo } = useRemoteConfigContext();
  if (!logoUrl || !enable_vehicle_operator_logo) return fallback ?? null;
  return (
    <View style={style}>
      <RemoteImage uri={logoUrl} size={logoSize} />
    </View>
  );
}
