import { View } from 'react-native';
import { translation, useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { StyleSheet } from '@/ui/theme';
import { FullScreenHeader } from './FullScreenHeader';
import { ThemeText } from './ThemeText';

const notBuiltYet = translation(
  'Denne siden er ikke laget ennå.',
  'This page has not been made yet.',
  'Denne sida er ikkje laga enno.',
);

/** Stands where a screen will be built. Its name is for developers. */
export function PlaceholderScreen({ name, hasHeader = true }: { name: string; hasHeader?: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const focusRef = useFocusOnLoad(hasHeader);
  return (
    <View style={styles.screen} testID={name}>
      {hasHeader ? <FullScreenHeader leftButton={{ type: 'back' }} setFocusOnLoad={false} /> : null}
      <View ref={focusRef} {...accessibilityProps({ isGrouped: true })} style={styles.text}>
        <ThemeText>{t(notBuiltYet)}</ThemeText>
      </View>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[1].background },
  text: { padding: spacing.xLarge },
}));
