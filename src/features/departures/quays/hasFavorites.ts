import type { FavoriteDeparture } from '@/features/favorites/types';
import type { Quay } from '../types';

/** Whether some favourite leaves from one of the quays. */
export const hasFavorites = (favoriteDepartures: FavoriteDeparture[], quays: Pick<Quay, 'id'>[]) =>
  favoriteDepartures.some(({ quayId }) => quays.some(({ id }) => id === quayId));
