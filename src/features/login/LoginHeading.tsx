import { View } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, type TextType, useThemeContext } from '@/ui/theme';
import { MAX_FONT_SCALE } from '@/ui/theme/maxFontScale';

interface LoginHeadingProps {
  text: string;
  typography?: TextType;
  /** The screen reader begins here. */
  takesFocus?: boolean;
}

export function LoginHeading({
  text,
  typography = 'body__primary--jumbo--bold',
  takesFocus = true,
}: LoginHeadingProps) {
  const { theme } = useThemeContext();
  const focusRef = useFocusOnLoad(takesFocus);
  return (
    <View {...accessibilityProps({ isGrouped: true, role: 'header' })} ref={focusRef}>
      <ThemeText
        typography={typography}
        color={theme.color.background.accent[0]}
        // The largest letters grow less: a long word would be cut in two.
        maxFontSizeMultiplier={typography.includes('jumbo') ? 1.3 : MAX_FONT_SCALE}
        style={styles.text}
      >
        {text}
      </ThemeText>
    </View>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
