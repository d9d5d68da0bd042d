import { ActivityIndicator, View } from 'react-native';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemeText } from './ThemeText';

/** A card that says what the page waits for. */
export function Processing({ message }: { message: string }) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const surface = theme.color.background.neutral[0];
  return (
    <View style={styles.card}>
      <ActivityIndicator
        {...screenReaderHidden}
        color={surface.foreground.primary}
        style={styles.indicator}
      />
      <ThemeText style={styles.message}>{message}</ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, border, spacing }) => ({
  card: {
    alignItems: 'center',
    margin: spacing.xLarge,
    paddingHorizontal: spacing.medium,
    paddingVertical: spacing.large,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[0].background,
  },
  indicator: { margin: spacing.small },
  message: { textAlign: 'center' },
}));
