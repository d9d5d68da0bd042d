import { View } from 'react-native';
import { StyleSheet } from '@/ui/theme';

/** The round mark of a choice. What it stands in tells the screen reader. */
export function RadioIcon({ checked, color }: { checked: boolean; color: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.ring, { borderColor: color }]}>
      {checked ? <View style={[styles.dot, { backgroundColor: color }]} /> : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  ring: {
    width: spacing.large,
    height: spacing.large,
    borderRadius: spacing.large,
    borderWidth: 2,
    justifyContent: 'center',
    alignItems: 'center',
  },
  dot: { width: spacing.medium, height: spacing.medium, borderRadius: spacing.large },
}));
