import { View } from 'react-native';
import { StyleSheet } from '@/ui/theme';

/** The line between two rows. */
export function SectionSeparator() {
  const styles = useStyles();
  return <View style={styles.line} />;
}

const useStyles = StyleSheet.createThemeHook(({ color }) => ({
  line: { width: '100%', height: 1, flexGrow: 0, backgroundColor: color.background.neutral[2].background },
}));
