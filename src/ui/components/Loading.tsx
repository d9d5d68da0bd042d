import { View } from 'react-native';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Spinner } from './Spinner';
import { ThemeText } from './ThemeText';

/** A whole page that waits. */
export function Loading({ text }: { text?: string }) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const surface = theme.color.background.accent[3];
  return (
    <View style={styles.page}>
      <Spinner size="large" color={surface.foreground.primary} />
      {text ? (
        <ThemeText typography="body__primary--bold" color={surface} style={styles.text}>
          {text}
        </ThemeText>
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color }) => ({
  page: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: color.background.accent[3].background,
  },
  text: { marginTop: 10, textAlign: 'center' },
}));
