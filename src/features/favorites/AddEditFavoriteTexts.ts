import { translation } from '@/core/translations/commons';

export const AddEditFavoriteTexts = {
  header: {
    title: translation('Legg til favorittsted', 'Add a favourite location', 'Legg til ein favorittstad'),
    titleEdit: translation('Endre favorittsted', 'Edit favourite location', 'Endre ein favorittstad'),
  },
  fields: {
    location: {
      label: translation('Sted', 'Place', 'Stad'),
      placeholder: translation(
        'Søk etter adresse eller stoppested',
        'Search for an address or location',
        'Søk etter ein adresse eller stoppestad',
      ),
      header: translation(
        'Søk etter adresse eller stoppested',
        'Search for an address or location',
        'Søk etter ein adresse eller ein stoppestad',
      ),
    },
    name: {
      label: translation('Navn', 'Name', 'Namn'),
      placeholder: translation('Legg til navn', 'Add name', 'Legg til eit namn'),
      a11yHint: translation('Navn for favoritten', 'Favourite name', 'Namn for favoritten'),
    },
    icon: {
      label: translation('Ikon', 'Icon', 'Ikon'),
      a11yLabel: translation('Ikon for favoritten', 'Favourite icon', 'Ikon for favoritten'),
      a11yHint: translation(
        'Aktivér for å velge ikon for favoritten',
        'Activate to select favourite icon',
        'Aktiver for å velje eit ikon for favoritten',
      ),
    },
  },
  save: {
    label: translation('Lagre favorittsted', 'Save location as favourite', 'Lagre ein favorittstad'),
    notSelectedFromError: translation(
      'Du må velge et sted du vil ha som favoritt',
      'Please select a location for your favourite',
      'Du må velje ein stad for din favoritt',
    ),
    geopositionWithoutNameError: translation(
      'Du må velge et navn om du vil bruke din nåværende posisjon som favoritt',
      'Please select a name if you want use your current location for your favourite',
      'Du må velje eit namn dersom du vil bruke noverande posisjon som favoritt',
    ),
  },
  delete: {
    label: translation('Slett favorittsted', 'Delete favourite location', 'Slett ein favorittstad'),
    confirmWarning: translation(
      'Er du sikker på at du vil slette favorittstedet ditt?',
      'Sure you want to delete this favourite?',
      'Er du sikker på at du vil slette denne favorittstaden?',
    ),
  },
  cancel: {
    label: translation('Avbryt', 'Cancel', 'Avbryt'),
  },
  emojiSheet: {
    title: translation('Velg emoji', 'Select emoji', 'Vel emoji'),
    rightButton: translation('Fjern emoji', 'Clear emoji', 'Fjern emoji'),
    categories: {
      smileys: translation('Smilefjes', 'Smileys', 'Smilefjes'),
      people: translation('Personer', 'People', 'Personar'),
      animals: translation('Dyr og natur', 'Animals and nature', 'Dyr og natur'),
      food: translation('Mat og drikke', 'Food and drinks', 'Mat og drikke'),
      activities: translation('Aktiviteter', 'Activities', 'Aktivitetar'),
      travel: translation('Reise og steder', 'Travel and places', 'Reise og stadar'),
      objects: translation('Objekt', 'Objects', 'Objekt'),
      symbols: translation('Symbol', 'Symbols', 'Symbol'),
    },
  },
};
