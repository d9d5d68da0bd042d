import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { readStored } from '@/core/storage/readStored';
import { runInQueue } from '@/core/storage/runInQueue';
import { storage } from '@/core/storage/storage';
import type { UserPreferences } from './UserPreferences';

const KEY = '@ORV_user_preferences';

/** Chosen while the store could not be read, and stored with the next change. */
let unsavedChange: Partial<UserPreferences> = {};
let hasReportedInvalidText = false;

export const getPreferences = (): Promise<UserPreferences> =>
  runInQueue(KEY, async () => parsePreferences(await storage.get(KEY)));

/**
 * Gives the new record. Gives nothing when the stored one could not be read: storing the change alone would
 * wipe out all other choices.
 */
export const setPreference = (change: Partial<UserPreferences>): Promise<UserPreferences | undefined> =>
  runInQueue(KEY, async () => {
    unsavedChange = { ...unsavedChange, ...change };
    const { isRead, value } = await readStored(KEY);
    if (!isRead) return undefined;

    const preferences = mergePreferences(parsePreferences(value), unsavedChange);
    await storage.set(KEY, JSON.stringify(preferences));
    unsavedChange = {};
    return preferences;
  });

/** A field that is undefined in the change is removed. */
export const mergePreferences = (
  preferences: UserPreferences,
  change: Partial<UserPreferences>,
): UserPreferences => JSON.parse(JSON.stringify({ ...preferences, ...change }));

function parsePreferences(text: string | undefined): UserPreferences {
  if (!text) return {};
  try {
    return JSON.parse(text) ?? {};
  } catch (error) {
    if (!hasReportedInvalidText) notifyBugsnag(error);
    hasReportedInvalidText = true;
    return {};
  }
}
