import type { Quay } from '@/domain/transit/callTypes';
import type { FavoriteDeparture } from '@/features/favorites/types';

/** Whether some favourite leaves from one of the quays. */
export const hasFavorites = (favoriteDepartures: FavoriteDeparture[], quays: Pick<Quay, 'id'>[]) =>
  favoriteDepartures.some(({ quayId }) => quays.some(({ id }) => id === quayId));
