import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { StyleSheet } from '@/ui/theme';
import type { IconSize } from '@/ui/theme/NotificationIndicator';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { ThemeText } from './ThemeText';
import { getTransportModeSvg, getTranslatedModeName, useTransportColor } from './transportModes';

interface TransportationIconBoxProps {
  mode: string | undefined;
  subMode?: string;
  /** Comes only when it is ordered. */
  isFlexible?: boolean;
  lineNumber?: string;
  size?: IconSize;
  type?: 'compact' | 'standard';
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A means of transport in its colour, with the line's number where there is one. */
export function TransportationIconBox({
  mode,
  subMode,
  isFlexible,
  lineNumber,
  size = 'normal',
  type = 'compact',
  disabled,
  style,
  testID,
}: TransportationIconBoxProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { background, foreground } = useTransportColor(mode, subMode, isFlexible).primary;
  return (
    <View
      style={[
        styles.box,
        styles[type],
        style,
        { backgroundColor: disabled ? foreground.disabled : background },
      ]}
    >
      <ThemeIcon
        svg={getTransportModeSvg(mode, subMode).svg}
        size={size}
        fill={foreground.primary}
        accessibilityLabel={t(getTranslatedModeName(mode))}
        testID={testID}
      />
      {lineNumber ? (
        <ThemeText
          typography="body__primary--bold"
          color={foreground.primary}
          style={styles.lineNumber}
          testID="lineNumber"
        >
          {lineNumber}
        </ThemeText>
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: border.radius.small },
  compact: { padding: spacing.xSmall },
  standard: { padding: spacing.small },
  lineNumber: { marginLeft: spacing.xSmall },
}));
