import { useAuthContext } from '@/core/auth/AuthContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ProfileTexts } from '../ProfileTexts';

const texts = ProfileTexts.sections.settings.linkSectionItems;

export function SettingsSection() {
  const { t } = useTranslation();
  const { authenticationType } = useAuthContext();
  const { enable_ticketing, disable_travelcard } = useRemoteConfigContext();
  const { isTravelAidEnabled, isPushNotificationsEnabled } = useFeatureTogglesContext();

  return (
    <Section>
      {isTravelAidEnabled ? (
        <LinkSectionItem
          text={t(texts.travelAid.label)}
          onPress={() => openRoute('Profile_TravelAidScreen')}
          testID="travelAidButton"
        />
      ) : null}
      {enable_ticketing ? (
        <LinkSectionItem
          text={t(texts.userProfile.label)}
          onPress={() => openRoute('Profile_DefaultUserProfileScreen')}
          testID="defaultTravellerButton"
        />
      ) : null}
      {authenticationType === 'phone' ? (
        <LinkSectionItem
          text={t(disable_travelcard ? texts.travelToken.labelWithoutTravelcard : texts.travelToken.label)}
          onPress={() => openRoute('Profile_TravelTokenScreen')}
          testID="travelTokenButton"
        />
      ) : null}
      <LinkSectionItem
        text={t(texts.appearance.label)}
        onPress={() => openRoute('Profile_AppearanceScreen')}
        testID="appearanceButton"
      />
      <LinkSectionItem
        text={t(texts.startScreen.label)}
        onPress={() => openRoute('Profile_SelectStartScreenScreen')}
        testID="startScreenButton"
      />
      <LinkSectionItem
        text={t(texts.language.label)}
        onPress={() => openRoute('Profile_LanguageScreen')}
        testID="languageButton"
      />
      <LinkSectionItem
        text={t(texts.privacy.label)}
        onPress={() => openRoute('Profile_PrivacyScreen')}
        testID="privacyButton"
      />
      {isPushNotificationsEnabled ? (
        <LinkSectionItem
          text={t(texts.notifications.label)}
          onPress={() => openRoute('Profile_NotificationsScreen')}
          testID="notificationsButton"
        />
      ) : null}
    </Section>
  );
}
