import { translation } from '@/core/translations/commons';

export const FavoriteTexts = {
  chips: {
    currentLocation: translation('Posisjon', 'Location', 'Posisjon'),
    mapLocation: translation('Velg i kart', 'Select in map', 'Vel i kart'),
    addFavorite: translation(
      'Legg til et favorittsted',
      'Add a favourite location',
      'Legg til ein favorittstad',
    ),
  },
};
