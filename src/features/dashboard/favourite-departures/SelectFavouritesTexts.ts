import { translation } from '@/core/translations/commons';

export const SelectFavouritesTexts = {
  header: {
    text: translation('Velg favorittavganger', 'Select favourite departures', 'Vel favorittavgangar'),
  },
  title: {
    text: translation(
      'Hvilke favorittavganger vil du vise på forsiden?',
      'Which favourite departures do you want displayed on the front page?',
      'Kva favorittavgangar vil du vise på framsida?',
    ),
  },
  departures: {
    from: translation('Fra', 'From', 'Frå'),
    allVariations: translation('Alle linjevariasjoner', 'All line variations', 'Alle linjevariasjonar'),
  },
  switch: {
    a11yhint: translation(
      'Aktiver for å vise eller skjule denne favorittavgangen på forsiden',
      'Activate to show or hide this favourite departure on the front page.',
      'Aktiver for å vise eller skjule denne favorittavgangen på framsida',
    ),
  },
  noFavourites: {
    text: translation(
      'Vi fant ingen favorittavganger. For å legge til en favorittavgang kan du gå til Avganger-fanen, og klikke på stjernen ved en avgang.',
      'We found no favourite departures. To add a favourite departure, you may open the Departures-view, and then press the star next to a departure.',
      'Vi fann ingen favorittavgangar. For å legge til ein favorittavgang kan du gå til Avgangar-fana og trykke på stjerna ved ein avgang.',
    ),
  },
  confirm_button: {
    text: translation('Lagre valg', 'Save selection', 'Lagre val'),
    a11yhint: translation(
      'Aktiver for å lagre valgte favorittavganger',
      'Activate to save the selected favourite departures',
      'Aktiver for å lagre valde favorittavgangar',
    ),
  },
  edit_button: {
    text: translation('Rediger favorittavganger', 'Edit favourite departures', 'Rediger favorittavgangar'),
    a11yhint: translation(
      'Aktiver for å redigere favorittavganger',
      'Activate to edit favourite departures',
      'Aktiver for å redigere favorittavgangar',
    ),
  },
  accessibleText: {
    from: translation('fra', 'from', 'frå'),
  },
};
