import { View } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, type TextType, useThemeContext } from '@/ui/theme';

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
        // Large as it is, a long word would be cut in two.
        maxFontSizeMultiplier={1.5}
        style={styles.text}
      >
        {text}
      </ThemeText>
    </View>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
