import type {
  FlexibleTransportOption,
  TransportModeFilterOption,
  TravelSearchFilters,
  TravelSearchPreference,
} from '@/core/configuration/types';

export type SelectedTransportMode = TransportModeFilterOption & { selected: boolean };
export type SelectedPreference = TravelSearchPreference & { selectedOption: string };

/** What the traveller chose, with whole copies of what was offered, so that it holds without the configuration. */
export interface FiltersSelection {
  transportModes?: SelectedTransportMode[];
  /** Only `enabled` when transport on demand was switched off without being offered. */
  flexibleTransport?: Partial<FlexibleTransportOption> & { enabled: boolean };
  travelSearchPreferences?: SelectedPreference[];
}

export const getDefaultTransportModes = ({ transportModes }: TravelSearchFilters) =>
  transportModes?.map((option) => ({ ...option, selected: option.selectedAsDefault }));

/** The stored choice, and the operator's defaults for what it leaves open. */
export const getInitialSelection = (
  stored: FiltersSelection | undefined,
  offered: TravelSearchFilters,
): FiltersSelection => ({
  transportModes: stored?.transportModes ?? getDefaultTransportModes(offered),
  flexibleTransport:
    stored?.flexibleTransport ??
    (offered.flexibleTransport && { ...offered.flexibleTransport, enabled: true }),
  travelSearchPreferences:
    stored?.travelSearchPreferences ??
    offered.travelSearchPreferences?.map((preference) => ({
      ...preference,
      selectedOption: preference.defaultOption,
    })) ??
    [],
});

export const areDefaultFiltersSelected = (transportModes: SelectedTransportMode[] | undefined) =>
  !!transportModes?.length &&
  transportModes.every(({ selected, selectedAsDefault }) => selected === selectedAsDefault);

/** Whether the traveller narrowed the search. */
export const areAnyFiltersApplied = ({ transportModes, flexibleTransport }: FiltersSelection) =>
  !flexibleTransport?.enabled || !!transportModes?.some(({ selected }) => !selected);
