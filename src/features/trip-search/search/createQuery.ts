/*
 * Turns a search into the query for the journey planner. The first page is asked for by time and
 * later ones by cursor, so a query carries one or the other. Preferences become fields named after
 * their type, and the chosen transport modes decide whether the caller's journey modes apply or
 * walking does.
 */
import { StreetMode, TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import type { Location } from '@/core/location/types';
import { enumFromString } from '@/core/utils/enumFromString';
import { isDefined } from '@/core/utils/isDefined';
import type { SearchTime, TripModes, TripsQuery } from '@/domain/transit/tripTypes';
import type {
  FiltersSelection,
  SelectedPreference,
  SelectedTransportMode,
} from '../filters/filtersSelection';
import { FeatureCategory } from './FeatureCategory';

/** How to get to the first stop, from the last one, and all the way. */
export type JourneyModes = Pick<TripModes, 'accessMode' | 'directMode' | 'egressMode'>;

/**
 * Stands in for the caller's journey modes when there are transport filters but the bus is not
 * selected.
 */
export const defaultJourneyModes: JourneyModes = {
  accessMode: StreetMode.Foot,
  directMode: StreetMode.Foot,
  egressMode: StreetMode.Foot,
};

const BUS_FILTER_ID = 'bus';

export const createQuery = (
  from: Location,
  to: Location,
  page: { searchTime: SearchTime } | { cursor: string },
  arriveBy: boolean,
  filters: FiltersSelection | undefined,
  journeyModes: JourneyModes,
): TripsQuery => ({
  from: { ...from, place: getSearchPlace(from) },
  to: { ...to, place: getSearchPlace(to) },
  when: 'searchTime' in page ? page.searchTime.date : undefined,
  cursor: 'cursor' in page ? page.cursor : undefined,
  arriveBy,
  ...Object.fromEntries(
    filters?.travelSearchPreferences?.map((preference) => [preference.type, getValue(preference)]) ?? [],
  ),
  modes: getModes(filters?.transportModes, journeyModes),
});

/** The id of a stop or town that was picked by name. All else is searched by its coordinates. */
export function getSearchPlace(location: Location) {
  // Favourites and the traveller's own position go by their coordinates, even when they carry an
  // id.
  if (location.resultType !== 'search') return undefined;
  // Only the first category counts: an address that has the town category in second place is no
  // town.
  const isTown = location.category?.[0] === FeatureCategory.GROUP_OF_STOP_PLACES;
  return location.layer === 'venue' || isTown ? location.id : undefined;
}

/** What the traveller's choice means to the journey planner. */
export const getValue = ({ options, selectedOption }: SelectedPreference) =>
  options.find(({ id }) => id === selectedOption)?.value;

function getModes(options: SelectedTransportMode[] | undefined, journeyModes: JourneyModes): TripModes {
  // Without filters the query names no transport modes at all, whereas filters with nothing
  // selected give an empty list.
  if (!options) return journeyModes;
  const selected = options.filter((option) => option.selected);
  // Transport on demand comes by bus.
  const isBusSelected = selected.some(({ id }) => id === BUS_FILTER_ID);
  // One option may stand for several modes, so they are flattened into one list. Submodes that the
  // enum does not know are left out.
  return {
    ...(isBusSelected ? journeyModes : defaultJourneyModes),
    transportModes: selected
      .flatMap(({ modes }) => modes)
      .map(({ transportMode, transportSubModes }) => ({
        transportMode: enumFromString(TransportMode, transportMode),
        transportSubModes: transportSubModes
          ?.map((subMode) => enumFromString(TransportSubmode, subMode))
          .filter(isDefined),
      })),
  };
}
