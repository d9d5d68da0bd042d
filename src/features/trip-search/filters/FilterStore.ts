import { readStored } from '@/core/storage/readStored';
import { runInQueue } from '@/core/storage/runInQueue';
import { storage } from '@/core/storage/storage';
import type { FiltersSelection } from './filtersSelection';

/** Held the transport modes alone, as a list. */
const FIRST_VERSION_KEY = '@ORV_user_travel_search_filters';

/** The filters that the traveller wants to keep for later searches. */
export class FilterStore {
  constructor(readonly key: string) {}

  getFilters = () => runInQueue(this.key, async () => readSelection(await storage.get(this.key)));

  setFilters = (selection: FiltersSelection) => runInQueue(this.key, () => this.#write(selection));

  getFiltersAndMigrateFromV1IfNeeded = () =>
    runInQueue(this.key, async () => {
      const firstVersion = parse(await storage.get(FIRST_VERSION_KEY));
      const { isRead, value } = await readStored(this.key);
      const selection = readSelection(value);
      if (!Array.isArray(firstVersion)) return selection;

      const migrated: FiltersSelection = { ...selection, transportModes: firstVersion };
      // What can't be read must not be written over; the next start tries again.
      if (isRead) {
        await this.#write(migrated);
        const isKept = (await storage.get(this.key)) === JSON.stringify(migrated);
        if (isKept) await storage.remove(FIRST_VERSION_KEY);
      }
      return migrated;
    });

  async #write(selection: FiltersSelection) {
    await storage.set(this.key, JSON.stringify(selection));
    return selection;
  }
}

const readSelection = (text: string | undefined): FiltersSelection => parse(text) ?? {};

/** What can't be understood counts as never stored. */
function parse(text: string | undefined) {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

export const storedFilters = new FilterStore('@ORV_user_travel_search_filters_v2');
