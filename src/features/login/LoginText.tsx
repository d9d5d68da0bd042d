import { ThemeText, type ThemeTextProps } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';

/** A centred line on a login page. */
export function LoginText({ style, ...props }: ThemeTextProps) {
  const { theme } = useThemeContext();
  return <ThemeText color={theme.color.background.accent[0]} {...props} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
