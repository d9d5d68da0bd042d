import { useIsFocused } from '@react-navigation/native';
import { ScrollView, View, useWindowDimensions } from 'react-native';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { CoveredScreen } from '@/platform/CoveredScreen';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { Button } from '@/ui/components/Button';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { Illustration } from '@/ui/theme/illustrations/drawIllustration';

interface IntroductionPageProps {
  texts: Record<'title' | 'description' | 'mainButton', TranslatedText>;
  Picture: Illustration;
  onNext: () => void;
  testID: string;
}

export function IntroductionPage({ texts, Picture, onNext, testID }: IntroductionPageProps) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { width } = useWindowDimensions();
  // All pages are there from the start, but only the one in front may take the screen reader and the keyboard.
  const isInFront = useIsFocused();
  const focusRef = useFocusOnLoad(isInFront);
  const accent = theme.color.background.accent[0];
  return (
    <CoveredScreen isCovered={!isInFront}>
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <View
            ref={focusRef}
            {...accessibilityProps({ isGrouped: true, role: 'header' })}
            style={styles.inset}
          >
            <ThemeText typography="body__primary--jumbo--bold" color={accent} style={styles.text}>
              {t(texts.title)}
            </ThemeText>
          </View>
          <Picture width={width} height={width * 0.8} theme={theme} />
          <ThemeText color={accent} style={[styles.text, styles.inset]}>
            {t(texts.description)}
          </ThemeText>
        </ScrollView>
        <Button
          text={t(texts.mainButton)}
          onPress={onNext}
          expanded
          interactiveColor={theme.color.interactive[0]}
          style={styles.button}
          testID={testID}
        />
      </View>
    </CoveredScreen>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.accent[0].background },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spacing.medium,
    paddingTop: spacing.xLarge,
  },
  inset: { marginHorizontal: spacing.xLarge },
  text: { textAlign: 'center' },
  // Always in sight, also on a phone that is too small for the rest.
  button: { marginHorizontal: spacing.xLarge, marginTop: spacing.large, marginBottom: spacing.small },
}));
