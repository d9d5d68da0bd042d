/*
 * Holds the filter selection of one screen and the actions that change it. It is derived once from
 * the stored filters and the configuration, and then lives in state. Saving in the bottom sheet
 * replaces it for this screen, while the two direct actions also write it to the filters context.
 */
import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { useFiltersContext } from '../FiltersContext';
import {
  type FiltersSelection,
  areAnyFiltersApplied,
  getDefaultTransportModes,
  getInitialSelection,
} from './filtersSelection';
import { TravelSearchFiltersBottomSheet } from './TravelSearchFiltersBottomSheet';

/**
 * The optional `filtersSelection` in the disabled case lets a caller read that property without
 * checking `enabled` first.
 */
export type TravelSearchFiltersState =
  | { enabled: false; filtersSelection?: undefined }
  | {
      enabled: true;
      filtersSelection: FiltersSelection;
      anyFiltersApplied: boolean;
      openBottomSheet: () => void;
      resetTransportModes: () => void;
      disableFlexibleTransport: () => void;
    };

/** The filters of one screen. They start as the traveller keeps them, and from then on are the screen's own. */
export function useTravelSearchFiltersState({
  onCloseFocusRef,
}: {
  onCloseFocusRef: RefObject<View | null>;
}): TravelSearchFiltersState {
  const { filters, setFilters } = useFiltersContext();
  const { travelSearchFilters } = useFirestoreConfigurationContext();
  const { open } = useBottomSheetContext();
  const [selection, setSelection] = useState<FiltersSelection>();

  // This return stands below the hooks, since React needs the same hooks in each render. The state
  // stays unset as long as no transport modes are configured.
  if (!travelSearchFilters?.transportModes) return { enabled: false };
  // Once set, the state wins, so later changes to `filters` do not alter this screen.
  const filtersSelection = selection ?? getInitialSelection(filters, travelSearchFilters);
  // A search starts for each new selection, so this one has to stay.
  if (!selection) setSelection(filtersSelection);

  function setAndKeep(changed: FiltersSelection) {
    setSelection(changed);
    void setFilters(changed);
  }

  return {
    enabled: true,
    filtersSelection,
    anyFiltersApplied: areAnyFiltersApplied(filtersSelection),
    // `setSelection` alone is enough here, because the sheet itself calls `setFilters` when the
    // traveller wants the choice kept.
    openBottomSheet: () =>
      open(
        () => <TravelSearchFiltersBottomSheet filtersSelection={filtersSelection} onSave={setSelection} />,
        onCloseFocusRef,
      ),
    resetTransportModes: () =>
      setAndKeep({ ...filtersSelection, transportModes: getDefaultTransportModes(travelSearchFilters) }),
    // Spreading undefined adds nothing, so without an earlier value the result is just `{ enabled:
    // false }`.
    disableFlexibleTransport: () =>
      setAndKeep({
        ...filtersSelection,
        flexibleTransport: { ...filtersSelection.flexibleTransport, enabled: false },
      }),
  };
}
