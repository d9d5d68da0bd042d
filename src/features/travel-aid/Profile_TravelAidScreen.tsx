import { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { canOpenUrl, openExternalUrl } from '@/platform/openUrl';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Button } from '@/ui/components/Button';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { ScreenHeading } from '@/ui/components/ScreenHeading';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { TravelAidSettingsTexts } from './TravelAidSettingsTexts';

const texts = TravelAidSettingsTexts;

/** Switches the journey aid on, and leads to somebody who can help. */
export function Profile_TravelAidScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  const { isScreenReaderEnabled: screenReaderEnabled } = useAccessibilityContext();
  const { preferences, setPreference } = usePreferencesContext();
  const { contactPhoneNumber } = useFirestoreConfigurationContext();
  const title = t(texts.header.accessibility.title);

  return (
    <FullScreenView
      headerProps={{ title, leftButton: { type: 'back', withIcon: true } }}
      parallaxContent={(focusRef) => <ScreenHeading ref={focusRef} text={title} />}
    >
      <Section style={styles.section}>
        <ToggleSectionItem
          text={t(texts.toggle.title)}
          subtext={t(texts.toggle.subText)}
          isSubtextMarkdown
          value={preferences.journeyAidEnabled}
          onValueChange={(enabled) => {
            logEvent('Journey aid', 'Journey aid preference toggled', { enabled, screenReaderEnabled });
            void setPreference({ journeyAidEnabled: enabled });
          }}
          testID="toggleTravelAid"
        />
        {contactPhoneNumber ? (
          <GenericSectionItem>
            <View style={styles.contact}>
              <Button
                expanded
                mode="secondary"
                backgroundColor={theme.color.background.neutral[0]}
                text={t(texts.button.contact.title)}
                onPress={() => callCustomerService(contactPhoneNumber)}
                {...accessibilityProps({ role: 'button', hint: t(texts.button.contact.a11yHint) })}
                testID="travelAidContactCustomerServiceButton"
              />
            </View>
          </GenericSectionItem>
        ) : null}
      </Section>
    </FullScreenView>
  );
}

async function callCustomerService(phoneNumber: string) {
  const url = `tel:${phoneNumber}`;
  const isOpened =
    (await canOpenUrl(url)) &&
    (await openExternalUrl(url).then(
      () => true,
      () => false,
    ));
  if (!isOpened) notifyBugsnag(`Could not open phone number in accessiblity settings${phoneNumber}`);
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  section: { margin: spacing.medium },
  contact: { flex: 1 },
}));
