import { runInQueue } from '@/core/storage/runInQueue';
import { storage } from '@/core/storage/storage';
import type { JourneyHistoryEntry, Location } from './types';

const MAX_ENTRIES = 10;

/** A stored list of what the traveller chose before, the newest first. */
export class HistoryStore<Entry> {
  constructor(
    readonly key: string,
    readonly eqaulityComparator: (a: Entry, b: Entry) => boolean,
  ) {}

  getHistory = () => runInQueue(this.key, () => this.#read());

  /** Brings an entry that was there before to the front. */
  addEntry = (entry: Entry) =>
    runInQueue(this.key, async () => {
      const entries = [entry, ...this.removeExisting(await this.#read(), entry)];
      return this.#write(entries.length > MAX_ENTRIES ? entries.slice(0, -1) : entries);
    });

  clear = () => this.setSearchHistory([]);

  setSearchHistory = (entries: Entry[]) => runInQueue(this.key, () => this.#write(entries));

  removeExisting = (entries: Entry[], entry: Entry) =>
    entries.filter((existing) => !this.eqaulityComparator(existing, entry));

  async #read(): Promise<Entry[]> {
    try {
      const entries = JSON.parse((await storage.get(this.key)) || '[]');
      return Array.isArray(entries) ? entries : [];
    } catch {
      return [];
    }
  }

  async #write(entries: Entry[]) {
    await storage.set(this.key, JSON.stringify(entries));
    return entries;
  }
}

export const STORAGE_KEY = '@ORV_search-history';
export const JOURNEY_STORAGE_KEY = '@ORV_journey_search-history';

export const searchStore = new HistoryStore<Location>(STORAGE_KEY, (a, b) => a.id === b.id);

export const journeyStore = new HistoryStore<JourneyHistoryEntry>(
  JOURNEY_STORAGE_KEY,
  (a, b) => a.length === b.length && a.every((place, index) => place.id === b[index]?.id),
);
