import { View } from 'react-native';
import { translation, useTranslation } from '@/core/translations/commons';
import { StyleSheet } from '@/ui/theme';
import { FullScreenHeader } from './FullScreenHeader';
import { ThemeText } from './ThemeText';

const notBuiltYet = translation(
  'Denne siden er ikke laget ennå.',
  'This page has not been made yet.',
  'Denne sida er ikkje laga enno.',
);

/** Stands where a screen will be built. */
export function PlaceholderScreen({ name, hasHeader = true }: { name: string; hasHeader?: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      {hasHeader ? <FullScreenHeader title={name} leftButton={{ type: 'back' }} /> : null}
      <ThemeText style={styles.text}>{t(notBuiltYet)}</ThemeText>
      {hasHeader ? null : (
        <ThemeText typography="body__secondary" color="secondary" style={styles.text}>
          {name}
        </ThemeText>
      )}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[1].background },
  text: { padding: spacing.xLarge },
}));
