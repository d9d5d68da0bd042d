import { z } from 'zod';
import { client } from '@/core/api/client';
import { listOfWhatFits, readAnswer } from '@/core/api/readAnswer';
import { get } from '@/core/api/requests';

const Setting = z.object({ id: z.string(), enabled: z.boolean() });
type Setting = z.infer<typeof Setting>;

/** What the traveller wants to be told, and how: groups are kinds of tickets, modes are "mail" and "push". */
const NotificationConfig = z.object({
  modes: listOfWhatFits(Setting).default([]),
  groups: listOfWhatFits(Setting).default([]),
});
export type NotificationConfig = z.infer<typeof NotificationConfig>;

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
export const getNotificationConfig = async () =>
  readAnswer(NotificationConfig, (await get('/notification/v1/config', { authWithIdToken: true })) ?? {});

export const updateNotificationConfig = (change: ConfigChange) =>
  client.patch('/notification/v1/config', change, { authWithIdToken: true });
