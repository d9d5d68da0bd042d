import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import type { Location } from '@/core/location/types';
import { type JourneyHistoryEntry, journeyStore, searchStore } from './HistoryStore';

interface SearchHistoryContextState {
  history: Location[];
  addSearchEntry: (entry: Location) => Promise<void>;
  journeyHistory: JourneyHistoryEntry[];
  addJourneySearchEntry: (entry: JourneyHistoryEntry) => Promise<void>;
  clearHistory: () => Promise<void>;
}

const SearchHistoryContext = createContext<SearchHistoryContextState | undefined>(undefined);

export function SearchHistoryContextProvider({ children }: PropsWithChildren) {
  const [history, setHistory] = useState<Location[]>([]);
  const [journeyHistory, setJourneyHistory] = useState<JourneyHistoryEntry[]>([]);

  useEffect(() => {
    void searchStore.getHistory().then(setHistory);
    void journeyStore.getHistory().then(setJourneyHistory);
  }, []);

  const state: SearchHistoryContextState = {
    history,
    addSearchEntry: async (entry) => setHistory(await searchStore.addEntry(entry)),
    journeyHistory,
    addJourneySearchEntry: async (entry) => setJourneyHistory(await journeyStore.addEntry(entry)),
    async clearHistory() {
      setHistory(await searchStore.clear());
      setJourneyHistory(await journeyStore.clear());
    },
  };
  return <SearchHistoryContext value={state}>{children}</SearchHistoryContext>;
}

export function useSearchHistoryContext() {
  const state = useContext(SearchHistoryContext);
  if (!state) throw new Error('useSearchHistory must be used within a SearchHistoryContextProvider');
  return state;
}
