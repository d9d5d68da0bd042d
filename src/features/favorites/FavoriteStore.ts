import type { SetStateAction } from 'react';
import { StoredList } from '@/core/storage/StoredList';
import { randomUuid } from '@/platform/randomUuid';

type Change<Favorite> = (favorites: Favorite[]) => Favorite[];

/**
 * A stored list of favourites. Each change gives the new list; or, when the stored list can't be read and so must
 * not be written over, the change itself, for the list on screen.
 */
export class FavoriteStore<Favorite extends { id: string }> {
  readonly #list: StoredList<Favorite>;

  constructor(key: string) {
    this.#list = new StoredList(key);
  }

  /** Writes nothing when the change gives back the list that it got. */
  changeFavorites = async (change: Change<Favorite>): Promise<SetStateAction<Favorite[]>> =>
    (await this.#list.tryToChange(change)) ?? change;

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
}
