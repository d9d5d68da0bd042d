/*
 * Tells the traveller to update and leads to the app store. A press on the button runs openStore,
 * which picks the listing for the phone's system, then the link for the language, and asks the
 * phone about that link before opening it. A missing link or a check that throws is reported and
 * sets hasFailed, which brings up the message below the button.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { ConfigurableLinks } from '@/core/configuration/types';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { osName } from '@/platform/deviceInfo';
import { canOpenUrl, openAppUrl } from '@/platform/openUrl';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Logo } from '@/ui/theme/icons/devices';
import { ExternalLink } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { ForceUpdateTexts } from './ForceUpdateTexts';

/** All that the operator lets a version show that is too old. */
export function ForceUpdateScreen() {
  const { t, language } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { configurableLinks } = useFirestoreConfigurationContext();
  const [hasFailed, setHasFailed] = useState(false);
  const surface = theme.color.background.accent[0];

  // Made anew on each render, so a press uses the links known by then. A link that arrives after a
  // failed press works on the next one.
  const openStore = async () => {
    // Takes away the message of an earlier press before the waiting starts, so that a message seen
    // afterwards belongs to this press.
    setHasFailed(false);
    try {
      const link = getTextForLanguage(getStoreListing(configurableLinks), language);
      // Thrown so that a missing link takes the same way as a failed check: into the catch below,
      // with a report and a message.
      if (!link) throw new Error('There is no link to the app store');
      // The opening is not awaited, so the surrounding try would not see it fail; it needs this
      // catch of its own.
      if (await canOpenUrl(link)) openAppUrl(link).catch(notifyBugsnag);
    } catch (error) {
      notifyBugsnag(error);
      setHasFailed(true);
    }
  };

  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <ThemeIcon svg={Logo} customSize={80} allowFontScaling={false} color={surface} style={styles.logo} />
        <ThemeText
          accessibilityRole="header"
          typography="body__primary--big--bold"
          color={surface}
          style={[styles.text, styles.heading]}
        >
          {t(ForceUpdateTexts.header)}
        </ThemeText>
        <ThemeText color={surface} style={styles.text}>
          {t(ForceUpdateTexts.subText)}
        </ThemeText>
        <Button
          expanded
          text={t(ForceUpdateTexts.externalButton)}
          rightIcon={{ svg: ExternalLink }}
          onPress={openStore}
        />
        {hasFailed ? (
          <MessageInfoBox type="error" message={t(ForceUpdateTexts.errorMessage)} style={styles.error} />
        ) : null}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * The links can be undefined while the configuration has not arrived. That gives no listing, which
 * openStore treats as a missing link.
 */
function getStoreListing(links: ConfigurableLinks | undefined) {
  if (osName === 'ios') return links?.iosStoreListing;
  // A system that is neither iOS nor Android has no listing and ends in the error message as well.
  return osName === 'android' ? links?.androidStoreListing : undefined;
}

/**
 * flexGrow lets the content fill the screen, so a short text is centred, while a text taller than
 * the screen can still be scrolled.
 */
const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.accent[0].background },
  content: { flexGrow: 1, justifyContent: 'center', padding: spacing.medium },
  logo: { alignSelf: 'center' },
  text: { textAlign: 'center', marginBottom: spacing.medium },
  heading: { marginTop: spacing.medium },
  error: { marginVertical: spacing.medium },
}));
