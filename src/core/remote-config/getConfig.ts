import { getAllValues } from '@/platform/firebase/remoteConfig';
import { type RemoteConfig, defaultRemoteConfig } from './remoteConfig';

/** Off when Firebase has no value at all, whatever the app was built with. */
const OFF_WITHOUT_VALUE: string[] = [
  'disable_email_field_in_profile_page',
  'enable_intercom',
  'enable_ticketing',
  'must_upgrade_ticketing',
] satisfies (keyof RemoteConfig)[];

/** What was fetched last, each value with the type that its default has. */
export async function getConfig(): Promise<RemoteConfig> {
  const values = await getAllValues();
  return Object.fromEntries(
    Object.entries(defaultRemoteConfig).map(([key, defaultValue]) => {
      const value = values[key];
      if (!value) return [key, OFF_WITHOUT_VALUE.includes(key) ? false : defaultValue];
      if (typeof defaultValue === 'boolean') return [key, value.asBoolean()];
      if (typeof defaultValue === 'number') return [key, value.asNumber()];
      return [key, value.asString()];
    }),
  ) as RemoteConfig;
}
