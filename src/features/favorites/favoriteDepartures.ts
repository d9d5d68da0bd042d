import type { DestinationDisplay, FavoriteDeparture } from './types';

/** The order of the places that a line runs via doesn't matter. */
export function destinationDisplaysAreEqual(a?: DestinationDisplay, b?: DestinationDisplay) {
  const [viaA, viaB] = [a?.via ?? [], b?.via ?? []];
  return (
    a?.frontText === b?.frontText &&
    viaA.length === viaB.length &&
    viaA.every((place) => viaB.includes(place))
  );
}

/** The favourite that covers this variation of the line at this quay. */
export const findFavoriteDeparture = (
  favorites: FavoriteDeparture[],
  lineId: string,
  quayId: string,
  destinationDisplay?: DestinationDisplay,
) =>
  favorites.find(
    (favorite) =>
      favorite.lineId === lineId &&
      favorite.quayId === quayId &&
      (!favorite.destinationDisplay ||
        destinationDisplaysAreEqual(favorite.destinationDisplay, destinationDisplay)),
  );

type LegacyFavoriteDeparture = FavoriteDeparture & { lineName?: string };

/** Favourites were once stored with the name of the line. Gives back the same list when none is of that kind. */
export function getFavoriteDeparturesWithDestinationDisplay(favorites: LegacyFavoriteDeparture[]) {
  if (!favorites.some((favorite) => 'lineName' in favorite)) return favorites;
  return favorites.map(({ lineName, ...favorite }) =>
    lineName === undefined ? favorite : { ...favorite, destinationDisplay: { frontText: lineName } },
  );
}

interface LineInfo {
  lineName?: string;
  destinationDisplay?: DestinationDisplay;
}

/**
 * Such a favourite reads "Sentrum via Torget" as one text. A departure of the line tells the two apart. Gives back
 * the same list when there is nothing to tell.
 */
export function getUpToDateFavoriteDepartures(favorites: FavoriteDeparture[], lineInfos: LineInfo[]) {
  const upToDate = favorites.map((favorite) => {
    const { frontText, via } = favorite.destinationDisplay ?? {};
    if (!frontText?.includes(' via ') || via?.length) return favorite;
    const destinationDisplay = lineInfos.find(({ lineName }) => lineName === frontText)?.destinationDisplay;
    return destinationDisplay?.via?.length ? { ...favorite, destinationDisplay } : favorite;
  });
  return upToDate.some((favorite, index) => favorite !== favorites[index]) ? upToDate : favorites;
}
