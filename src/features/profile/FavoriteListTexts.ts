/*
 * Holds the wording for the list of favourite places and for the screen where their order is
 * changed. Each text is given in Bokmål, English and Nynorsk, in that order.
 */
import { translation } from '@/core/translations/commons';

/**
 * The button `changeOrder` and the title of `sortableScreen` read the same in Norwegian but differ
 * in English, 'Re-arrange favourites' and 'Reorder favourites'. They are separate entries, so
 * changing one leaves the other as it was.
 */
export const FavoriteListTexts = {
  header: {
    title: translation('Favorittsteder', 'Favourite locations', 'Favorittstadar'),
  },
  noFavorites: translation(
    'Du har ingen favorittsteder. Du kan legg til et nå ved å trykke på knappen under.',
    'No favourites added yet. Tap the button below to get started',
    'Du har ingen favorittstadar. Trykk på knappen under for å leggje til ein.',
  ),
  favoriteItem: {
    a11yHint: translation('Aktivér for å redigere', 'Activate to edit', 'Aktivér for å redigere'),
  },
  buttons: {
    changeOrder: translation('Endre rekkefølge', 'Re-arrange favourites', 'Endre rekkefølge'),
    addFavorite: translation('Legg til favorittsted', 'Add favourite location', 'Legg til favorittstad'),
  },
  sortableScreen: {
    title: translation('Endre rekkefølge', 'Reorder favourites', 'Endre rekkefølge'),
    messages: {
      error: translation(
        'Ooops. Fikk ikke til å lagre favoritter. Prøv igjen er du snill. 🤞',
        'Whoops. We were unable to save your favourites. Please try again. 🤞',
        'Oi, noko gjekk gale med å lagre favorittane dine. Prøv igjen er du snill. 🤞',
      ),
    },
    buttons: {
      cancel: translation('Avbryt', 'Cancel', 'Avbryt'),
      save: translation('Lagre', 'Save', 'Lagre'),
    },
  },
};
