interface WithId {
  id: string;
}

/**
 * What the traveller made of the list on screen, as a change of the stored one: that may hold favourites that the
 * screen didn't, and those stay, at the end.
 */
export function applyChanges<Favorite extends WithId>(shown: Favorite[], wanted: Favorite[]) {
  const removed = shown.filter((favorite) => !has(wanted, favorite));
  const changed = wanted.filter((favorite) => !shown.includes(favorite));
  const rankOf = ({ id }: WithId) => {
    const rank = wanted.findIndex((favorite) => favorite.id === id);
    return rank < 0 ? wanted.length : rank;
  };
  return (stored: Favorite[]) =>
    [
      ...stored.filter((favorite) => !has(removed, favorite) && !has(changed, favorite)),
      ...changed.filter((favorite) => has(stored, favorite) || !has(shown, favorite)),
    ].sort((a, b) => rankOf(a) - rankOf(b));
}

const has = (favorites: WithId[], { id }: WithId) => favorites.some((favorite) => favorite.id === id);
