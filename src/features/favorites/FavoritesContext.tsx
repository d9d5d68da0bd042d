import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { refreshWidgets } from '@/platform/homeScreenWidgets';
import { applyChanges } from './applyChanges';
import {
  findFavoriteDeparture,
  getFavoriteDeparturesWithDestinationDisplay,
  getUpToDateFavoriteDepartures,
} from './favoriteDepartures';
import { FavoriteStore } from './FavoriteStore';
import type { DestinationDisplay, FavoriteDeparture, FavoriteLocation } from './types';

interface FavoritesContextState {
  favorites: FavoriteLocation[];
  addFavoriteLocation: (place: Omit<FavoriteLocation, 'id'>) => Promise<void>;
  removeFavoriteLocation: (id: string) => Promise<void>;
  updateFavoriteLocation: (place: FavoriteLocation) => Promise<void>;
  setFavoriteLocations: (places: FavoriteLocation[]) => Promise<void>;
  favoriteDepartures: FavoriteDeparture[];
  /** One for all variations of a line takes the place of those for single ones. */
  addFavoriteDeparture: (favorite: Omit<FavoriteDeparture, 'id'>) => Promise<void>;
  removeFavoriteDeparture: (id: string) => Promise<void>;
  setFavoriteDepartures: (favorites: FavoriteDeparture[]) => Promise<void>;
  /** Gives favourites of an older kind the destination that a departure of the same name shows. */
  potentiallyMigrateFavoriteDepartures: (
    lineInfos?: { lineName?: string; destinationDisplay?: DestinationDisplay }[],
  ) => Promise<void>;
  /** The favourite that covers this variation of the line at this quay. */
  getFavoriteDeparture: (
    lineId: string,
    quayId: string,
    destinationDisplay?: DestinationDisplay,
  ) => FavoriteDeparture | undefined;
}

const FavoritesContext = createContext<FavoritesContextState | undefined>(undefined);

const places = new FavoriteStore<FavoriteLocation>('stored_user_locations');
const departures = new FavoriteStore<FavoriteDeparture>('@ORV_user_departures');

export function FavoritesContextProvider({ children }: PropsWithChildren) {
  const [favorites, setFavorites] = useState<FavoriteLocation[]>([]);
  const [favoriteDepartures, setFavoriteDepartures] = useState<FavoriteDeparture[]>([]);

  useEffect(() => {
    async function populateFavorites() {
      const [storedPlaces, storedDepartures] = await Promise.all([
        places.changeFavorites((list) => list),
        departures.changeFavorites(getFavoriteDeparturesWithDestinationDisplay),
      ]);
      setFavorites(storedPlaces);
      setFavoriteDepartures(storedDepartures);
    }
    populateFavorites().catch(notifyBugsnag);
  }, []);

  const state: FavoritesContextState = {
    favorites,
    addFavoriteLocation: async (place) => setFavorites(await places.addFavorite(place)),
    removeFavoriteLocation: async (id) => setFavorites(await places.removeFavorite(id)),
    updateFavoriteLocation: async (place) => setFavorites(await places.updateFavorite(place)),
    setFavoriteLocations: async (list) =>
      setFavorites(await places.changeFavorites(applyChanges(favorites, list))),

    favoriteDepartures,
    async addFavoriteDeparture(favorite) {
      const isCovered = ({ lineId, quayId }: FavoriteDeparture) =>
        !favorite.destinationDisplay && lineId === favorite.lineId && quayId === favorite.quayId;
      setFavoriteDepartures(await departures.addFavorite(favorite, isCovered));
      refreshWidgets();
    },
    async removeFavoriteDeparture(id) {
      setFavoriteDepartures(await departures.removeFavorite(id));
      refreshWidgets();
    },
    async setFavoriteDepartures(list) {
      setFavoriteDepartures(list);
      // Once more, since a change that was under way may have ended in between.
      setFavoriteDepartures(await departures.changeFavorites(applyChanges(favoriteDepartures, list)));
      refreshWidgets();
    },
    async potentiallyMigrateFavoriteDepartures(lineInfos = []) {
      if (getUpToDateFavoriteDepartures(favoriteDepartures, lineInfos) === favoriteDepartures) return;
      setFavoriteDepartures(
        await departures.changeFavorites((stored) => getUpToDateFavoriteDepartures(stored, lineInfos)),
      );
      refreshWidgets();
    },
    getFavoriteDeparture: (lineId, quayId, destinationDisplay) =>
      findFavoriteDeparture(favoriteDepartures, lineId, quayId, destinationDisplay),
  };
  return <FavoritesContext value={state}>{children}</FavoritesContext>;
}

export function useFavoritesContext() {
  const state = useContext(FavoritesContext);
  if (!state) throw new Error('useFavorites must be used within a FavoritesContextProvider');
  return state;
}
