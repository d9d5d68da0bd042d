import { ActivityIndicator, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemeText } from './ThemeText';

/** A whole page that waits. */
export function Loading({ text }: { text?: string }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const surface = theme.color.background.accent[3];
  return (
    <View style={styles.page}>
      <ActivityIndicator
        accessibilityLabel={t(dictionary.loading)}
        size="large"
        color={surface.foreground.primary}
      />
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
