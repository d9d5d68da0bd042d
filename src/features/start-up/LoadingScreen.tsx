/*
 * Fills the screen with a spinner and a loading text while the app starts. It takes no props and
 * holds no state, so it disappears when its parent renders something else.
 */
import { ActivityIndicator, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';

export function LoadingScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const surface = theme.color.background.accent[0];
  // A screen reader meets one element with one label. The spinner is hidden from it, and the
  // grouping keeps the text from being read a second time.
  return (
    <View
      {...accessibilityProps({ isGrouped: true, label: t(dictionary.loading) })}
      style={styles.screen}
      testID="loadingScreen"
    >
      <ActivityIndicator {...screenReaderHidden} size="large" color={surface.foreground.primary} />
      <ThemeText color={surface} style={styles.text} testID="loadingScreenText">
        {t(dictionary.loading)}
      </ThemeText>
    </View>
  );
}

/**
 * The background is the same accent colour from which the spinner and the text take their
 * foreground.
 */
const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: color.background.accent[0].background },
  text: { marginTop: spacing.medium, textAlign: 'center' },
}));
