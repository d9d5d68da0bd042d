import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { z } from 'zod';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { openRoute } from '@/core/navigation/openRoute';
import { type PushNotification, pushMessaging } from '@/platform/pushMessaging';

enum PushNotificationPayloadType {
  activeFareContracts = 'ACTIVE_FARE_CONTRACTS',
}

/** What a notification says about its reason. */
const PushNotificationData = z.object({
  type: z.enum(PushNotificationPayloadType),
  fareContractId: z.string(),
});

/** The tabs are built anew after each login, and are then told of the starting notification again. */
const handled = new Set<string>();

/** Takes whoever opened a notification to their tickets, unless something else covers the tabs. */
export function useOnPushNotificationOpened() {
  const navigation = useNavigation();

  const handle = useEffectEvent(({ messageId, data }: PushNotification) => {
    if (messageId) {
      if (handled.has(messageId)) return;
      handled.add(messageId);
    }
    if (!PushNotificationData.safeParse(data).success) {
      logToBugsnag(`App was opended with unhandled notification type ${data?.type}`);
    } else if (navigation.isFocused()) {
      openRoute('TicketTabNav_AvailableFareContractsTabScreen');
    }
  });

  useEffect(() => {
    pushMessaging
      .getLaunchingNotification()
      .then((notification) => notification && handle(notification))
      .catch(notifyBugsnag);
    return pushMessaging.followOpenedNotifications(handle);
  }, []);
}
