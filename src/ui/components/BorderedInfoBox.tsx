/*
 * Draws a bordered box around either a given text, in the colours of the surface beneath, or
 * children that bring their own look.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ContrastColor, StyleSheet } from '@/ui/theme';
import { addOpacity } from '@/ui/theme/addOpacity';
import { ThemeText } from './ThemeText';

/**
 * A large box fills the width of its parent, a small one is as wide as its content.
 */
type BorderedInfoBoxProps = {
  type: 'large' | 'small';
  /** The surface that the box stands on. */
  backgroundColor: ContrastColor;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes on the text, so it does nothing for a box with children.
   */
  testID?: string;
} & ({ text: string } | { children: ReactNode });

/** A small note within a thin line. */
export function BorderedInfoBox({ type, backgroundColor, style, testID, ...content }: BorderedInfoBoxProps) {
  const styles = useStyles();
  // The surface's own text colour, thinned to a fifth, so the line follows whatever surface the
  // box is on.
  const borderColor = addOpacity(backgroundColor.foreground.primary, 0.2);
  // The presence of the `text` key decides, not its value: an empty text still draws a text
  // element. The caller's style comes last and can override the border.
  return (
    <View style={[styles.box, type === 'large' ? styles.large : styles.small, { borderColor }, style]}>
      {'text' in content ? (
        <ThemeText typography="body__tertiary" color={backgroundColor} testID={testID}>
          {content.text}
        </ThemeText>
      ) : (
        content.children
      )}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  box: { alignSelf: 'flex-start', borderWidth: border.width.slim, borderRadius: border.radius.regular },
  large: { padding: spacing.medium, width: '100%' },
  small: { paddingHorizontal: spacing.small, paddingVertical: spacing.xSmall },
}));
