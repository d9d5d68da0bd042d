import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, type ColorChoice } from '@/ui/theme';

/** A place behind the word that says which end of the way it is. */
export function FromToLabel({
  text,
  color = 'secondary',
  children,
}: {
  text: string;
  color?: ColorChoice;
  children: ReactNode;
}) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <ThemeText typography="body__secondary" color={color} style={styles.label}>
        {text}
      </ThemeText>
      <View style={styles.place}>{children}</View>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.small },
  /** So that the places stand under each other. */
  label: { minWidth: 40 },
  place: { flex: 1 },
}));
