import type { FavoriteDeparture } from '@/features/favorites/types';

/** Whether some favourite leaves from one of the quays. */
export const hasFavorites = (favoriteDepartures: FavoriteDeparture[], quayIds: string[] = []) =>
  favoriteDepartures.some(({ quayId }) => quayIds.includes(quayId));
