import type { Ref } from 'react';
import { View } from 'react-native';
import { type ColorChoice, StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemeText } from './ThemeText';

interface ScreenHeadingProps {
  text: string;
  color?: ColorChoice;
  accessibilityLabel?: string;
  ref?: Ref<View>;
}

/** The large title at the top of a screen's content. */
export function ScreenHeading({ text, color, accessibilityLabel, ref }: ScreenHeadingProps) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  return (
    <View accessible role="heading" ref={ref} style={styles.heading}>
      <ThemeText
        typography="heading--medium"
        color={color ?? theme.color.background.accent[0]}
        accessibilityLabel={accessibilityLabel}
      >
        {text}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  heading: { marginHorizontal: spacing.medium },
}));
