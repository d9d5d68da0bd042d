import type { FavoriteSearchLocation, Location, SearchLocation } from '@/core/location/types';
import { StoredList } from '@/core/storage/StoredList';

/** A journey that the traveller searched before. */
export type JourneyHistoryEntry = [
  from: SearchLocation | FavoriteSearchLocation,
  to: SearchLocation | FavoriteSearchLocation,
];

const MAX_ENTRIES = 10;

/** A stored list of what the traveller chose before, the newest first. */
export class HistoryStore<Entry> {
  readonly #list: StoredList<Entry>;

  constructor(
    key: string,
    readonly eqaulityComparator: (a: Entry, b: Entry) => boolean,
  ) {
    this.#list = new StoredList(key);
  }

  getHistory = () => this.#list.read();

  /** Brings an entry that was there before to the front. */
  addEntry = (entry: Entry) =>
    this.#list.change((entries) => {
      const others = entries.filter((existing) => !this.eqaulityComparator(existing, entry));
      return [entry, ...others].slice(0, MAX_ENTRIES);
    });

  clear = () => this.#list.replace([]);
}

export const STORAGE_KEY = '@ORV_search-history';
export const JOURNEY_STORAGE_KEY = '@ORV_journey_search-history';

export const searchStore = new HistoryStore<Location>(STORAGE_KEY, (a, b) => a.id === b.id);

export const journeyStore = new HistoryStore<JourneyHistoryEntry>(
  JOURNEY_STORAGE_KEY,
  (a, b) => a.length === b.length && a.every((place, index) => place.id === b[index]?.id),
);
