import { ScrollView, View, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { TicketSplash } from '@/ui/theme/illustrations/tickets';
import { TicketingSplashTexts } from './TicketingSplashTexts';

/** The tickets tab of an operator that sells none in the app yet. */
export function Ticketing_NotEnabledScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { header, splash } = TicketingSplashTexts;
  const surface = theme.color.background.accent[0];
  return (
    <View style={styles.screen}>
      <FullScreenHeader title={t(header.title)} rightButton={{ type: 'chat' }} />
      <View style={styles.picture}>{TicketSplash({ theme, width, height: width / 2 })}</View>
      <ScrollView contentContainerStyle={styles.content}>
        <ThemeText
          accessibilityRole="header"
          typography="body__primary--jumbo--bold"
          color={surface}
          maxFontSizeMultiplier={1.3}
        >
          {t(splash.title)}
        </ThemeText>
        <ThemeText color={surface}>{t(splash.paragraph1)}</ThemeText>
      </ScrollView>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.accent[0].background },
  picture: { position: 'absolute', bottom: 0 },
  content: { gap: spacing.medium, padding: spacing.xLarge },
}));
