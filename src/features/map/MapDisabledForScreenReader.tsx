import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ThemedMapImage } from '@/ui/theme/themedIllustrations';

const texts = MapTexts.disabledForScreenReader;

/** Stands in for the map, which says nothing to those who listen. */
export function MapDisabledForScreenReader() {
  const styles = useStyles();
  const { t } = useTranslation();
  const focusRef = useFocusOnLoad();
  const [title, description] = [t(texts.title), t(texts.description)];
  return (
    <SafeAreaView style={styles.container}>
      <ThemedMapImage height={200} />
      <View
        ref={focusRef}
        {...accessibilityProps({ isGrouped: true, label: [title, description].join(screenReaderPause) })}
      >
        <ThemeText typography="body__primary--bold" style={styles.title}>
          {title}
        </ThemeText>
        <ThemeText style={styles.description}>{description}</ThemeText>
      </View>
    </SafeAreaView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  container: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    padding: spacing.medium,
    backgroundColor: color.background.neutral[0].background,
  },
  title: { textAlign: 'center', marginVertical: spacing.medium },
  description: { textAlign: 'center' },
}));
