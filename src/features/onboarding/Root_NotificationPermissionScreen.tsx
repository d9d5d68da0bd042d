import { useTranslation } from '@/core/translations/commons';
import { useNotificationsContext } from '@/features/notifications/NotificationContext';
import { useThemeContext } from '@/ui/theme';
import { PushNotification } from '@/ui/theme/illustrations/tickets';
import { NotificationPermissionTexts } from './NotificationPermissionTexts';
import { OnboardingScreenComponent } from './OnboardingScreenComponent';
import { useContinueAfter } from './useContinueAfter';

export function Root_NotificationPermissionScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { requestPermissions } = useNotificationsContext();
  const askAndContinue = useContinueAfter('notificationPermission', requestPermissions);
  return (
    <OnboardingScreenComponent
      illustration={<PushNotification height={220} theme={theme} />}
      title={t(NotificationPermissionTexts.title)}
      description={t(NotificationPermissionTexts.description)}
      buttonText={t(NotificationPermissionTexts.button)}
      buttonOnPress={askAndContinue}
      testID="notificationPermission"
    />
  );
}
