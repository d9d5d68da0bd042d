import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ColorChoice, StyleSheet } from '@/ui/theme';
import { ThemeText } from './ThemeText';

interface ContentHeadingProps {
  text: string;
  color?: ColorChoice;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A small line above a group of content. */
export function ContentHeading({
  text,
  color = 'secondary',
  accessibilityLabel,
  style,
}: ContentHeadingProps) {
  const styles = useStyles();
  return (
    <View style={[styles.heading, style]}>
      <ThemeText typography="body__secondary" color={color} accessibilityLabel={accessibilityLabel}>
        {text}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  heading: { marginTop: spacing.medium, marginHorizontal: spacing.medium },
}));
