import { client } from '@/core/api/client';
import { getIfAny } from '@/core/api/requests';

interface Setting {
  id: string;
  enabled: boolean;
}

/** What the traveller wants to be told, and how: groups are kinds of tickets, modes are "mail" and "push". */
export interface NotificationConfig {
  modes: Setting[];
  groups: Setting[];
}

export interface ConfigChange extends Setting {
  config_type: 'mode' | 'group';
}

interface Registration {
  language?: string;
  token: string;
  enabled: boolean;
}

export async function registerForPushNotifications({ language, token, enabled }: Registration) {
  const body = { language, token, enabled };
  const { status } = await client.post('/notification/v1/register', body, { authWithIdToken: true });
  return status === 200;
}

/** Whoever has never chosen anything has no settings yet. */
export async function getNotificationConfig(): Promise<NotificationConfig> {
  const options = { authWithIdToken: true };
  const config = await getIfAny<Partial<NotificationConfig>>('/notification/v1/config', options);
  return { modes: config?.modes ?? [], groups: config?.groups ?? [] };
}

export const updateNotificationConfig = (change: ConfigChange) =>
  client.patch('/notification/v1/config', change, { authWithIdToken: true });
