import type { SetStateAction } from 'react';
import { readStored } from '@/core/storage/readStored';
import { runInQueue } from '@/core/storage/runInQueue';
import { storage } from '@/core/storage/storage';
import { randomUuid } from '@/platform/randomUuid';

type Change<Favorite> = (favorites: Favorite[]) => Favorite[];

/**
 * A stored list of favourites. Each change gives the new list; or, when the stored list can't be read and so must
 * not be written over, the change itself, for the list on screen.
 */
export class FavoriteStore<Favorite extends { id: string }> {
  constructor(readonly key: string) {}

  /** Writes nothing when the change gives back the list that it got. */
  changeFavorites = (change: Change<Favorite>): Promise<SetStateAction<Favorite[]>> =>
    runInQueue(this.key, async () => {
      const { isRead, value } = await readStored(this.key);
      if (!isRead) return change;
      const stored: Favorite[] = JSON.parse(value || '[]');
      const changed = change(stored);
      if (changed !== stored) await this.#write(changed);
      return changed;
    });

  setFavorites = (favorites: Favorite[]) => runInQueue(this.key, () => this.#write(favorites));

  addFavorite(favorite: Omit<Favorite, 'id'>, isReplaced: (existing: Favorite) => boolean = () => false) {
    const added = { ...favorite, id: randomUuid() } as Favorite;
    return this.changeFavorites((favorites) => [
      ...favorites.filter((existing) => !isReplaced(existing)),
      added,
    ]);
  }

  removeFavorite = (id: string) =>
    this.changeFavorites((favorites) => favorites.filter((favorite) => favorite.id !== id));

  updateFavorite = (updated: Favorite) =>
    this.changeFavorites((favorites) =>
      favorites.map((favorite) => (favorite.id === updated.id ? updated : favorite)),
    );

  async #write(favorites: Favorite[]) {
    await storage.set(this.key, JSON.stringify(favorites));
    return favorites;
  }
}
