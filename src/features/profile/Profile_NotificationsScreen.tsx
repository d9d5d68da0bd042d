import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { useProfileQuery } from '@/domain/profile/useProfileQuery';
import { useNotificationsContext } from '@/features/notifications/NotificationContext';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Processing } from '@/ui/components/Processing';
import { StyleSheet } from '@/ui/theme';
import { GroupsSection } from './notifications/GroupsSection';
import { MailSection } from './notifications/MailSection';
import { PushSection } from './notifications/PushSection';
import { ProfilePage } from './ProfilePage';
import { ProfileTexts } from './ProfileTexts';

const texts = ProfileTexts.sections.settings.linkSectionItems.notifications;

/** How the operator may reach the traveller, and what about. */
export function Profile_NotificationsScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { disable_email_field_in_profile_page: isEmailHidden } = useRemoteConfigContext();
  const { permissionStatus, hasUpdateFailed, checkPermissions } = useNotificationsContext();
  const profile = useProfileQuery();

  // The traveller may come back from the phone's settings.
  const isInFront = useIsFocusedAndActive();
  const check = useEffectEvent(checkPermissions);
  useEffect(() => {
    if (isInFront) void check();
  }, [isInFront]);

  const isLoading = permissionStatus === 'loading' || (profile.isLoading && !profile.isFetched);
  return (
    <ProfilePage title={t(texts.heading)}>
      {isLoading ? (
        <Processing message={t(dictionary.loading)} />
      ) : (
        <View style={styles.content} testID="notificationsView">
          <ContentHeading text={t(texts.modesHeading)} />
          {isEmailHidden ? null : <MailSection email={profile.data?.email} />}
          <PushSection />
          {permissionStatus === 'error' || hasUpdateFailed ? (
            <MessageInfoBox
              type="error"
              title={t(texts.permissionError.title)}
              message={t(texts.permissionError.message)}
              a11yLiveRegion="polite"
            />
          ) : null}
          <ContentHeading text={t(texts.groupsHeading)} />
          <GroupsSection />
        </View>
      )}
    </ProfilePage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.medium },
}));
