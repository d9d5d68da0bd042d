import { Favorite, FavoriteFill, FavoriteSemi } from '@/ui/theme/icons/places';
import type { FavoriteDeparture } from './types';

/** An empty star, a half one for one variation of the line, a full one for all of them. */
export function getFavoriteIcon(favorite?: FavoriteDeparture) {
  if (!favorite) return Favorite;
  return favorite.destinationDisplay ? FavoriteSemi : FavoriteFill;
}
