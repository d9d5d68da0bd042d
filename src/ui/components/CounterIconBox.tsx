import { type StyleProp, View, type ViewStyle } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { StyleSheet, type TextType, useThemeContext } from '@/ui/theme';
import type { IconSize } from '@/ui/theme/NotificationIndicator';
import { useFontScale } from '@/ui/theme/useFontScale';
import { ThemeText } from './ThemeText';

interface CounterIconBoxProps {
  count: number;
  textType?: TextType;
  size?: IconSize;
  spacing?: 'compact' | 'standard';
  style?: StyleProp<ViewStyle>;
}

/** How many more there are than the boxes beside it show. */
export function CounterIconBox({
  count,
  textType,
  size = 'normal',
  spacing = 'compact',
  style,
}: CounterIconBoxProps) {
  const styles = useStyles();
  const { icon, color } = useThemeContext().theme;
  const fontScale = useFontScale();
  if (count < 1) return null;
  const height = icon.size[size];
  return (
    <View style={[styles.box, style, styles[spacing]]} {...accessibilityProps({ isHidden: true })}>
      <ThemeText
        typography={textType}
        color={color.transport.other.secondary}
        style={{
          height: height * fontScale,
          minWidth: height * fontScale,
          lineHeight: height,
          textAlign: 'center',
        }}
        testID="tripLegMore"
      >
        {`+${count}`}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  box: {
    borderRadius: border.radius.small,
    backgroundColor: color.transport.other.primary.background,
  },
  compact: { padding: spacing.xSmall },
  standard: { padding: spacing.small },
}));
