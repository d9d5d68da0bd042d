import { StoredList } from '@/core/storage/StoredList';
import type { GlobalMessageRecord } from './types';

export const DISMISSED_GLOBAL_MESSAGES_KEY = '@ORV_user_dismissed_global_messages';

const dismissedMessages = new StoredList<GlobalMessageRecord>(DISMISSED_GLOBAL_MESSAGES_KEY);

export const getDismissedMessagesFromStore = dismissedMessages.read;

export const setDismissedMessagesInStore = dismissedMessages.replace;

export const addDismissedMessageInStore = (message: GlobalMessageRecord) =>
  dismissedMessages.change((messages) => [...messages, message]);

/** Forgets those that are no longer published, so that they show when they return. */
export const pruneDismissedMessagesInStore = (published: readonly GlobalMessageRecord[]) =>
  dismissedMessages.change((messages) => {
    const kept = messages.filter(({ id }) => published.some((message) => message.id === id));
    return kept.length < messages.length ? kept : messages;
  });
