import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { type InteractiveColor, StyleSheet, useThemeContext } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';
import { getRadioA11y } from './getRadioA11y';
import { PressableOpacity } from './PressableOpacity';
import { ThemeText } from './ThemeText';

export interface RadioSegment {
  text: string;
  subtext?: string;
  onPress: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  ref?: Ref<View>;
}

interface RadioSegmentsProps {
  options: RadioSegment[];
  activeIndex: number;
  color: InteractiveColor;
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A few short choices side by side in one bar. */
export function RadioSegments({ options, activeIndex, color, enabled = true, style }: RadioSegmentsProps) {
  const styles = useStyles();
  return (
    <View
      accessibilityRole="radiogroup"
      style={[styles.bar, { backgroundColor: color[enabled ? 'default' : 'disabled'].background }, style]}
    >
      {options.map((option, index) => (
        <Segment
          key={index}
          {...option}
          focusRef={option.ref}
          isActive={index === activeIndex}
          isEnabled={enabled}
          color={color}
        />
      ))}
    </View>
  );
}

type SegmentProps = Omit<RadioSegment, 'ref'> & {
  focusRef?: Ref<View>;
  isActive: boolean;
  isEnabled: boolean;
  color: InteractiveColor;
};

function Segment({
  text,
  subtext,
  onPress,
  accessibilityLabel,
  accessibilityHint,
  focusRef,
  isActive,
  isEnabled,
  color,
}: SegmentProps) {
  const { t } = useTranslation();
  const { border, spacing } = useThemeContext().theme;
  const fontScale = useFontScale();
  const styles = useStyles();
  const spokenText = subtext ? `${text}. ${subtext}` : text;
  const stateColor = color[isActive ? 'active' : 'default'];
  const textColor = (isEnabled ? stateColor : color.disabled).foreground.primary;
  const borderWidth = isActive && isEnabled ? border.width.medium : 0;
  return (
    <PressableOpacity
      {...getRadioA11y(accessibilityLabel ?? spokenText, isActive, t, !isEnabled, accessibilityHint)}
      onPress={onPress}
      disabled={!isEnabled}
      ref={focusRef}
      style={[
        styles.segment,
        // Large text takes the width that it needs, and a second line when there is no room.
        fontScale <= 1 && styles.equalShare,
        {
          backgroundColor: isEnabled ? stateColor.background : undefined,
          borderColor: color.outline.background,
          borderWidth,
          // The content keeps its place when the border comes.
          padding: spacing.medium - borderWidth,
        },
      ]}
    >
      <ThemeText
        typography={isActive ? 'body__secondary--bold' : 'body__secondary'}
        color={textColor}
        style={styles.text}
      >
        {text}
      </ThemeText>
      {subtext ? (
        <ThemeText typography="body__secondary" color={textColor} style={styles.text}>
          {subtext}
        </ThemeText>
      ) : null}
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  bar: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', borderRadius: 12 },
  segment: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    margin: spacing.xSmall,
    borderRadius: border.radius.regular,
  },
  equalShare: { flexBasis: 0 },
  text: { textAlign: 'center' },
}));
