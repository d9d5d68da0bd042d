import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ViolationsReportingProvider } from '@/domain/mobility/types';
import { RemoteImage } from '@/platform/RemoteImage';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';

interface ProviderLogoProps {
  provider: Pick<ViolationsReportingProvider, 'image'>;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export function ProviderLogo({ provider: { image }, size = 50, style }: ProviderLogoProps) {
  const styles = useStyles();
  const { color } = useThemeContext().theme;
  return (
    <View style={[styles.circle, { borderRadius: size / 2 }, style]}>
      {image ? (
        <RemoteImage uri={`data:image/png;base64,${image.base64}`} size={size} />
      ) : (
        <View style={[styles.placeholder, { width: size, height: size }]}>
          <ThemeText typography="body__primary--big--bold" color={color.background.accent[0]}>
            ?
          </ThemeText>
        </View>
      )}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color }) => ({
  circle: { overflow: 'hidden' },
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.background.accent[0].background,
  },
}));
