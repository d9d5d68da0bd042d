import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from '@/ui/theme';

export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  return <View style={[styles.line, style]} />;
}

const useStyles = StyleSheet.createThemeHook(({ color, border }) => ({
  line: { borderTopWidth: border.width.slim, borderTopColor: color.background.neutral[1].background },
}));
