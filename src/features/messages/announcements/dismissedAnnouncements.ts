/*
 * Keeps the ids of closed announcements as one list under one storage key; adding appends to that
 * list, while setting replaces it whole.
 */
import { StoredList } from '@/core/storage/StoredList';

export const DISMISSED_ANNOUNCEMENTS_KEY = '@ORV_user_dismissed_announcements';

const dismissedIds = new StoredList<string>(DISMISSED_ANNOUNCEMENTS_KEY);

export const getDismissedAnnouncementsFromStore = dismissedIds.read;

export const setDismissedAnnouncementInStore = dismissedIds.replace;

export const addDismissedAnnouncementInStore = (id: string) => dismissedIds.change((ids) => [...ids, id]);
