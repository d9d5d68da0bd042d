import { useAuthContext } from '@/core/auth/AuthContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { isConfigEnabled } from '@/features/notifications/isConfigEnabled';
import { useNotificationsContext } from '@/features/notifications/NotificationContext';
import { MessageSectionItem } from '@/ui/components/MessageSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { ProfileTexts } from '../ProfileTexts';

const { emailToggle, loginRequired, emailRequired } =
  ProfileTexts.sections.settings.linkSectionItems.notifications;

/** `email` is empty when the profile lacks one, and absent when nobody knows. */
export function MailSection({ email }: { email?: string }) {
  const { t } = useTranslation();
  const { authenticationType } = useAuthContext();
  const { config, updateConfig } = useNotificationsContext();
  const isOn = isConfigEnabled(config?.modes, 'mail');
  return (
    <Section>
      <ToggleSectionItem
        text={t(emailToggle.text)}
        subtext={t(email ? emailToggle.subText(email) : emailToggle.noEmailPlaceholder)}
        value={isOn}
        onValueChange={(enabled) => updateConfig({ config_type: 'mode', id: 'mail', enabled })}
        testID="emailToggle"
      />
      {isOn && authenticationType === 'anonymous' ? (
        <MessageSectionItem
          messageType="info"
          title={t(loginRequired.title)}
          message={t(loginRequired.message)}
        />
      ) : null}
      {isOn && email === '' ? (
        <MessageSectionItem
          messageType="info"
          title={t(emailRequired.title)}
          message={t(emailRequired.message)}
          onPressConfig={{
            text: t(emailRequired.action),
            action: () => openRoute('Profile_EditProfileScreen'),
          }}
        />
      ) : null}
    </Section>
  );
}
