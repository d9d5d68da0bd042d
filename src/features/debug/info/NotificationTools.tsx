/*
 * Shows the notification permission and the FCM token, with buttons that ask for, check and
 * register the permission through the notifications context.
 */
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useNotificationsContext } from '@/features/notifications/NotificationContext';
import { Button } from '@/ui/components/Button';
import { ThemeText } from '@/ui/components/ThemeText';
import { Inspector } from './Inspector';

export function NotificationTools() {
  const { permissionStatus, fcmToken, requestPermissions, checkPermissions, register } =
    useNotificationsContext();
  // Register passes on the status known at the last render: true for 'granted' and false for
  // anything else. The token is selectable so that it can be copied by hand.
  return (
    <Inspector title="Notifications">
      <ThemeText>{`Notification status: ${permissionStatus}`}</ThemeText>
      <Button expanded text="Request permissions" onPress={requestPermissions} />
      <Button expanded text="Check permissions" onPress={checkPermissions} />
      <Button
        expanded
        text="Register"
        onPress={() => register(permissionStatus === 'granted').catch(notifyBugsnag)}
      />
      <ThemeText selectable>{`FCM Token: ${fcmToken}`}</ThemeText>
    </Inspector>
  );
}
