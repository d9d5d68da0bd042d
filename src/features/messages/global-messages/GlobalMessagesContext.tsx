import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { followDocuments } from '@/platform/firebase/documents';
import { type RuleVariables, checkRules } from '../rules/checkRules';
import {
  addDismissedMessageInStore,
  getDismissedMessagesFromStore,
  pruneDismissedMessagesInStore,
  setDismissedMessagesInStore,
} from './dismissedMessages';
import { mapToGlobalMessages } from './mapToGlobalMessages';
import type { GlobalMessageContextEnum, GlobalMessageRecord } from './types';

interface GlobalMessagesContextState {
  /** Those for a place whose rules hold there, also before and after their time, and dismissed ones. */
  findGlobalMessages: (
    context: GlobalMessageContextEnum,
    ruleVariables?: RuleVariables,
  ) => GlobalMessageRecord[];
  dismissedGlobalMessages: GlobalMessageRecord[];
  addDismissedGlobalMessages: (message: GlobalMessageRecord) => Promise<void>;
  resetDismissedGlobalMessages: () => Promise<void>;
}

const GlobalMessagesContext = createContext<GlobalMessagesContextState>({
  findGlobalMessages: () => [],
  dismissedGlobalMessages: [],
  addDismissedGlobalMessages: async () => undefined,
  resetDismissedGlobalMessages: async () => undefined,
});

export const useGlobalMessagesContext = () => useContext(GlobalMessagesContext);

/** What the operator tells travellers at certain places of the app. */
export function GlobalMessagesContextProvider({ children }: PropsWithChildren) {
  const [messages, setMessages] = useState<GlobalMessageRecord[]>([]);
  const [dismissedGlobalMessages, setDismissedGlobalMessages] = useState<GlobalMessageRecord[]>([]);

  useEffect(
    () =>
      followDocuments('globalMessagesV2', {
        keepsNulls: true,
        where: { active: true },
        async onChange({ documents, isFromCache }) {
          const published = mapToGlobalMessages(documents);
          const dismissed = isFromCache
            ? await getDismissedMessagesFromStore()
            : await pruneDismissedMessagesInStore(published);
          // Together, so that no dismissed message shows up for a moment.
          setDismissedGlobalMessages(dismissed);
          setMessages(published);
        },
        onError: (error) => console.warn('Global messages are no longer followed', error),
      }),
    [],
  );

  const state: GlobalMessagesContextState = {
    findGlobalMessages: (context, ruleVariables = {}) =>
      messages.filter(
        (message) => message.context.includes(context) && checkRules(message.rules, ruleVariables),
      ),
    dismissedGlobalMessages,
    async addDismissedGlobalMessages(message) {
      setDismissedGlobalMessages(await addDismissedMessageInStore(message));
    },
    async resetDismissedGlobalMessages() {
      setDismissedGlobalMessages(await setDismissedMessagesInStore([]));
      console.warn('Reset dismissed messages');
    },
  };
  return <GlobalMessagesContext value={state}>{children}</GlobalMessagesContext>;
}
