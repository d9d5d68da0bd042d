/*
 * Looks up one setting by id; unknown ones count as off.
 */
import type { NotificationConfig } from './notificationApi';

export const isConfigEnabled = (list: NotificationConfig['modes'] | undefined, id: string) =>
  list?.find((setting) => setting.id === id)?.enabled ?? false;
