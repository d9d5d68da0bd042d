import { type PropsWithChildren, createContext, useContext, useEffect, useRef, useState } from 'react';
import { followDocuments } from '@/platform/firebase/documents';
import { type RuleVariables, checkRules } from '../rules/checkRules';
import {
  addDismissedAnnouncementInStore,
  getDismissedAnnouncementsFromStore,
  setDismissedAnnouncementInStore,
} from './dismissedAnnouncements';
import { mapToAnnouncements } from './mapToAnnouncements';
import type { AnnouncementRecord } from './types';

interface AnnouncementsContextState {
  /** Those whose rules hold, also before and after their time. */
  findAnnouncements: (ruleVariables?: RuleVariables) => AnnouncementRecord[];
  /** Closes one for good. */
  dismissAnnouncement: (announcement: AnnouncementRecord) => void;
  /** They are back after the next change of any announcement, or the next start. */
  resetDismissedAnnouncements: () => void;
}

const AnnouncementsContext = createContext<AnnouncementsContextState>({
  findAnnouncements: () => [],
  dismissAnnouncement: () => undefined,
  resetDismissedAnnouncements: () => undefined,
});

export const useAnnouncementsContext = () => useContext(AnnouncementsContext);

/** The operator's news for the first screen, without those that the traveller has closed. */
export function AnnouncementsContextProvider({ children }: PropsWithChildren) {
  const [announcements, setAnnouncements] = useState<AnnouncementRecord[]>([]);
  /** Also here, since news may arrive before the store has them. */
  const closedIds = useRef(new Set<string>());

  useEffect(
    () =>
      followDocuments('announcementsV2', {
        keepsNulls: true,
        where: { active: true },
        async onChange({ documents }) {
          const storedIds = await getDismissedAnnouncementsFromStore();
          const isClosed = (id: string) => closedIds.current.has(id) || storedIds.includes(id);
          setAnnouncements(mapToAnnouncements(documents).filter(({ id }) => !isClosed(id)));
        },
        onError: (error) => console.warn('Announcements are no longer followed', error),
      }),
    [],
  );

  const state: AnnouncementsContextState = {
    findAnnouncements: (ruleVariables = {}) =>
      announcements.filter(({ rules }) => checkRules(rules, ruleVariables)),
    dismissAnnouncement({ id }) {
      closedIds.current.add(id);
      setAnnouncements((list) => list.filter((announcement) => announcement.id !== id));
      void addDismissedAnnouncementInStore(id);
    },
    resetDismissedAnnouncements() {
      closedIds.current.clear();
      void setDismissedAnnouncementInStore([]);
    },
  };
  return <AnnouncementsContext value={state}>{children}</AnnouncementsContext>;
}
