/*
 * Shows that the start took too long and offers two ways on: another try, or customer service.
 * Both buttons log an analytics event and then act. The new try is left to the retry callback of
 * the parent, while the address of customer service comes from the remote config. The screen keeps
 * no state, so whether it stays is decided by what the parent renders.
 */
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useLocalConfig } from '@/core/local-config/useLocalConfig';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { openPublishedUrl } from '@/platform/openUrl';
import { spellOut } from '@/ui/accessibility/spellOut';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { Button } from '@/ui/components/Button';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ExternalLink } from '@/ui/theme/icons/navigation';
import { LoadingScreenTexts } from './LoadingScreenTexts';

/**
 * Shared by both buttons, so that their events end up in the same category.
 */
const ANALYTICS_CATEGORY = 'Loading boundary';
const texts = LoadingScreenTexts.error;

/** The app could not start in time. */
export function LoadingErrorScreen({ retry }: { retry: () => void }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  // Belongs on the outer View of the heading, as that is the element grouped as a header for the
  // screen reader, not the text within it.
  const focusRef = useFocusOnLoad();
  // Can be missing while there is no local config. The whole line is then left out instead of
  // showing a label without an id.
  const installId = useLocalConfig()?.installId;
  const analytics = useAnalyticsContext();
  // This screen can appear before the remote config has loaded, so the address is the one that the
  // context holds at that time.
  const { customer_service_url: customerServiceUrl } = useRemoteConfigContext();
  // The same colour as the screen's own background, so that the texts and the secondary button
  // match what they stand on.
  const surface = theme.color.background.accent[0];

  // Logs first, since the retry can make the parent replace this screen with the loading screen.
  const pressRetry = () => {
    analytics.logEvent(ANALYTICS_CATEGORY, 'Retry app loading clicked');
    retry();
  };
  const contactCustomerService = () => {
    analytics.logEvent(ANALYTICS_CATEGORY, 'Contact customer service clicked');
    // A failed opening is dropped here, which keeps it from becoming an unhandled rejection. The
    // traveller stays on this screen with both buttons.
    openPublishedUrl(customerServiceUrl).catch(() => undefined);
  };

  // The install id appears twice: unchanged for the eye, and through spellOut in the label for the
  // screen reader.
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <View
            {...accessibilityProps({ isGrouped: true, role: 'header' })}
            ref={focusRef}
            style={styles.heading}
          >
            <ThemeText typography="heading--jumbo" color={surface} style={styles.headingText}>
              {t(texts.heading)}
            </ThemeText>
          </View>
          <ThemeText color={surface} style={styles.description}>
            {t(texts.description)}
          </ThemeText>
          {installId ? (
            <ThemeText
              typography="body__secondary"
              color={surface}
              accessibilityLabel={t(texts.installId(spellOut(installId)))}
            >
              {t(texts.installId(installId))}
            </ThemeText>
          ) : null}
        </View>
        <View style={styles.buttons}>
          <Button expanded text={t(dictionary.retry)} onPress={pressRetry} testID="retryAuthButton" />
          <Button
            expanded
            mode="secondary"
            backgroundColor={surface}
            text={t(texts.contactButton.text)}
            accessibilityLabel={t(texts.contactButton.a11yLabel)}
            accessibilityRole="link"
            rightIcon={{ svg: ExternalLink }}
            onPress={contactCustomerService}
          />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * On a tall screen the buttons are pushed to the bottom. When the content is higher than the
 * screen, gap still keeps them apart from the text and the whole can be scrolled.
 */
const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.accent[0].background },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.xLarge, padding: spacing.xLarge },
  heading: { marginTop: spacing.xLarge },
  headingText: { textAlign: 'center' },
  description: { marginVertical: spacing.medium },
  buttons: { gap: spacing.medium },
}));
