import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { isConfigEnabled } from '@/features/notifications/isConfigEnabled';
import { useNotificationsContext } from '@/features/notifications/NotificationContext';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';

/** The kinds of tickets that the traveller can be told about. */
export function GroupsSection() {
  const { language } = useTranslation();
  const { notificationConfig } = useFirestoreConfigurationContext();
  const { config, updateConfig } = useNotificationsContext();
  // A mode counts also when its switch is hidden.
  const canBeReached = isConfigEnabled(config?.modes, 'mail') || isConfigEnabled(config?.modes, 'push');
  return (
    <Section>
      {notificationConfig?.groups.map(({ id, toggleTitle, toggleDescription }) => {
        const title = getTextForLanguage(toggleTitle, language);
        return title ? (
          <ToggleSectionItem
            key={id}
            text={title}
            subtext={getTextForLanguage(toggleDescription, language)}
            value={isConfigEnabled(config?.groups, id)}
            onValueChange={(enabled) => updateConfig({ config_type: 'group', id, enabled })}
            disabled={!canBeReached}
            testID={`${id}Toggle`}
          />
        ) : null;
      })}
    </Section>
  );
}
