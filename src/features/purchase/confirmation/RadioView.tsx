import { View } from 'react-native';
import { StyleSheet } from '@/ui/theme';

/** The round mark of a payment method: filled when it is chosen. */
export function RadioView({ checked }: { checked: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.circle, checked && styles.checked]}>
      {checked ? <View style={styles.dot} /> : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: spacing.medium,
    borderRadius: border.radius.circle,
    borderWidth: border.width.medium,
    borderColor: color.background.accent[3].background,
    backgroundColor: color.background.neutral[0].background,
  },
  checked: { backgroundColor: color.background.accent[3].background },
  dot: {
    width: 12,
    height: 12,
    borderRadius: border.radius.circle,
    backgroundColor: color.background.neutral[0].background,
  },
}));
