import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { type InteractiveColor, StyleSheet } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { PressableOpacity } from './PressableOpacity';
import { ThemeText } from './ThemeText';

interface TileWithButtonProps {
  mode?: 'spacious' | 'compact';
  interactiveColor: InteractiveColor;
  onPress: () => void;
  /** Spoken for the whole tile. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  buttonText: string;
  buttonSvg: Drawing;
  children?: ReactNode;
}

/** A tile that is one button, and says at its foot what pressing it does. */
export function TileWithButton({
  mode = 'compact',
  interactiveColor,
  onPress,
  accessibilityLabel,
  accessibilityHint,
  style,
  testID,
  buttonText,
  buttonSvg,
  children,
}: TileWithButtonProps) {
  const styles = useStyles();
  const isSpacious = mode === 'spacious';
  return (
    <PressableOpacity
      {...accessibilityProps({
        isGrouped: true,
        role: 'button',
        label: accessibilityLabel,
        hint: accessibilityHint,
      })}
      onPress={onPress}
      style={[styles.tile, { backgroundColor: interactiveColor.default.background }, style]}
      testID={testID}
    >
      <View style={styles.content} {...screenReaderHidden}>
        {children}
      </View>
      <View style={[styles.button, isSpacious && styles.spaciousButton]} testID={testID && `${testID}Button`}>
        <ThemeText
          typography={isSpacious ? 'body__primary' : 'body__tertiary'}
          color={interactiveColor.default}
          style={styles.buttonText}
        >
          {buttonText}
        </ThemeText>
        <ThemeIcon svg={buttonSvg} color={interactiveColor.default} size={isSpacious ? 'normal' : 'xSmall'} />
      </View>
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, border, spacing }) => {
  const line = { borderColor: color.background.neutral[2].background };
  return {
    tile: {
      ...line,
      borderWidth: border.width.slim,
      borderRadius: border.radius.regular,
      overflow: 'hidden',
    },
    content: { flexGrow: 1, padding: spacing.medium },
    button: {
      ...line,
      borderTopWidth: border.width.slim,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.small,
      paddingHorizontal: spacing.medium,
      paddingVertical: spacing.small,
    },
    spaciousButton: { paddingVertical: spacing.medium },
    buttonText: { flexShrink: 1 },
  };
});
