import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { isConfigEnabled } from '@/features/notifications/isConfigEnabled';
import { useNotificationsContext } from '@/features/notifications/NotificationContext';
import { openSettings } from '@/platform/openUrl';
import { MessageSectionItem } from '@/ui/components/MessageSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { ProfileTexts } from '../ProfileTexts';

const { pushToggle, promptRequired, permissionRequired } =
  ProfileTexts.sections.settings.linkSectionItems.notifications;

export function PushSection() {
  const { t } = useTranslation();
  const { config, permissionStatus, requestPermissions, updateConfig } = useNotificationsContext();
  const isOn = isConfigEnabled(config?.modes, 'push');

  const change = async (enabled: boolean) => {
    if (enabled) await requestPermissions();
    // Whatever the answer was: the phone's settings can still be changed.
    updateConfig({ config_type: 'mode', id: 'push', enabled });
  };

  return (
    <Section>
      <ToggleSectionItem
        text={t(pushToggle.text)}
        subtext={t(pushToggle.subText)}
        value={isOn}
        onValueChange={change}
        testID="pushToggle"
      />
      {isOn && permissionStatus === 'undetermined' ? (
        <MessageSectionItem
          messageType="info"
          title={t(promptRequired.title)}
          message={t(promptRequired.message)}
          onPressConfig={{ text: t(promptRequired.action), action: requestPermissions }}
        />
      ) : null}
      {isOn && permissionStatus === 'denied' ? (
        <MessageSectionItem
          messageType="info"
          title={t(permissionRequired.title)}
          message={t(permissionRequired.message)}
          onPressConfig={{
            text: t(permissionRequired.action),
            action: () => openSettings().catch(notifyBugsnag),
          }}
        />
      ) : null}
    </Section>
  );
}
