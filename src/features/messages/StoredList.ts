import { readStored } from '@/core/storage/readStored';
import { runInQueue } from '@/core/storage/runInQueue';
import { storage } from '@/core/storage/storage';

/** A list that the phone keeps. One that can't be read counts as empty, and is not written over. */
export class StoredList<Item> {
  constructor(
    readonly key: string,
    /** Reads a text that is not empty. What it throws, each call rejects with. */
    readonly parse: (text: string) => Item[] = parseOrForget,
  ) {}

  read = () => this.change((items) => items);

  /** Resolves to the changed list. Writes nothing when the change gives back the list that it got. */
  change = (change: (items: Item[]) => Item[]) =>
    runInQueue(this.key, async () => {
      const { isRead, value } = await readStored(this.key);
      const stored = value ? this.parse(value) : [];
      const changed = change(stored);
      return isRead && changed !== stored ? this.#write(changed) : changed;
    });

  replace = (items: Item[]) => runInQueue(this.key, () => this.#write(items));

  async #write(items: Item[]) {
    await storage.set(this.key, JSON.stringify(items));
    return items;
  }
}

function parseOrForget(text: string) {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}
