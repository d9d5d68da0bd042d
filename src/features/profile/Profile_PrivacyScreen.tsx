import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { useBeaconsContext } from '@/features/travel-habits/BeaconsContext';
import { openExternalUrl, openPublishedUrl } from '@/platform/openUrl';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { StyleSheet } from '@/ui/theme';
import { DeletionButtons } from './privacy/DeletionButtons';
import { ExternalLinkSection } from './privacy/ExternalLinkSection';
import { PrivacySettingsTexts } from './privacy/PrivacySettingsTexts';
import { TravelHabitsConsent } from './privacy/TravelHabitsConsent';
import { ProfilePage } from './ProfilePage';
import { ProfileTexts } from './ProfileTexts';

const { heading, linkSectionItems } = ProfileTexts.sections.privacy;
const { consents, items } = PrivacySettingsTexts.sections;

/** What the operator may know about the traveller, and how to make it forget. */
export function Profile_PrivacyScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { privacy_policy_url: privacyPolicyUrl } = useRemoteConfigContext();
  const { configurableLinks } = useFirestoreConfigurationContext();
  const dataSharingUrl = useTextForLanguage(configurableLinks?.dataSharingInfo);
  const { isBeaconsSupported, isConsentGranted, getPrivacyDashboardUrl } = useBeaconsContext();

  const openDashboard = async () => {
    const url = await getPrivacyDashboardUrl();
    if (url) await openExternalUrl(url);
  };

  return (
    <ProfilePage title={t(heading)}>
      <View style={styles.content}>
        {isBeaconsSupported ? (
          <>
            <ContentHeading text={t(consents.title)} />
            <TravelHabitsConsent />
          </>
        ) : null}
        <ExternalLinkSection
          title={linkSectionItems.privacy.label}
          a11yHint={linkSectionItems.privacy.a11yHint}
          open={() => openPublishedUrl(privacyPolicyUrl)}
          testID="privacyButton"
        />
        {isBeaconsSupported ? (
          <ExternalLinkSection
            title={items.controlPanel.title}
            subtitle={items.controlPanel.subTitle}
            a11yHint={items.controlPanel.a11yHint}
            open={openDashboard}
            testID="controlPanelButton"
          />
        ) : null}
        {isBeaconsSupported && isConsentGranted && dataSharingUrl ? (
          <ExternalLinkSection
            title={items.dataSharingButton.title}
            a11yHint={items.dataSharingButton.a11yHint}
            open={() => openPublishedUrl(dataSharingUrl)}
            testID="dataSharingInfoButton"
          />
        ) : null}
        <DeletionButtons />
      </View>
    </ProfilePage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.medium },
}));
