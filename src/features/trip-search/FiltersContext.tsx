/*
 * Shares the traveller's kept filters through React context. They are loaded from storage once
 * when the provider mounts, and later changes go through the store before they reach the state.
 */
import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import type { FiltersSelection } from './filters/filtersSelection';
import { storedFilters } from './filters/FilterStore';

interface FiltersContextState {
  /** What the traveller keeps for later searches; nothing until it is loaded. */
  filters: FiltersSelection | undefined;
  setFilters: (selection: FiltersSelection) => Promise<void>;
}

const FiltersContext = createContext<FiltersContextState | undefined>(undefined);

export function FiltersContextProvider({ children }: PropsWithChildren) {
  const [filters, setFilters] = useState<FiltersSelection>();

  useEffect(() => {
    // A failed load is reported and leaves the filters undefined, so readers must cope with that
    // for good.
    storedFilters.getFiltersAndMigrateFromV1IfNeeded().then(setFilters).catch(notifyBugsnag);
  }, []);

  const state: FiltersContextState = {
    filters,
    // The state changes only after the write; if that fails, the old filters stay and the caller
    // gets the rejection.
    setFilters: async (selection) => setFilters(await storedFilters.setFilters(selection)),
  };
  return <FiltersContext value={state}>{children}</FiltersContext>;
}

export function useFiltersContext() {
  const state = useContext(FiltersContext);
  if (!state) throw new Error('useFilters must be used within a FiltersContextProvider');
  return state;
}
