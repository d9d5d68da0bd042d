import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import { StyleSheet } from '@/ui/theme';

/** A dot for each page, the one in front marked. */
export function PageIndicator({ state }: Pick<MaterialTopTabBarProps, 'state'>) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {state.routes.map(({ key }, index) => (
        <View key={key} style={[styles.dot, index === state.index && styles.current]} />
      ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'center', paddingVertical: spacing.medium },
  dot: {
    width: spacing.medium,
    height: spacing.medium,
    marginHorizontal: spacing.medium / 2,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[0].background,
  },
  current: { backgroundColor: color.interactive[0].default.background },
}));
