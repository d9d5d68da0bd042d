import { readStored } from './readStored';
import { runInQueue } from './runInQueue';
import { storage } from './storage';

type Change<Item> = (items: Item[]) => Item[];

/** A list that the phone keeps. One that can't be read counts as empty, and is not written over. */
export class StoredList<Item> {
  constructor(
    readonly key: string,
    /** Reads a text that is not empty. What it throws, each call rejects with. */
    readonly parse: (text: string) => Item[] = parseOrForget,
  ) {}

  read = () => this.change((items) => items);

  /** Resolves to the changed list. Writes nothing when the change gives back the list that it got. */
  change = async (change: Change<Item>) => (await this.tryToChange(change)) ?? change([]);

  /** Resolves to nothing when the list can't be read. */
  tryToChange = (change: Change<Item>) =>
    runInQueue(this.key, async () => {
      const { isRead, value } = await readStored(this.key);
      if (!isRead) return undefined;
      const stored = value ? this.parse(value) : [];
      const changed = change(stored);
      return changed === stored ? stored : this.#write(changed);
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
    return Array.isArray(list) ? list.filter((item) => item !== null) : [];
  } catch {
    return [];
  }
}
