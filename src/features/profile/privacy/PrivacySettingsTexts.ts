import { translation } from '@/core/translations/commons';

export const PrivacySettingsTexts = {
  sections: {
    items: {
      clarCollectedData: {
        title: translation('Tøm innsamlet data', 'Clear collected data', 'Tøm innsamla data'),
      },
      dataSharingButton: {
        title: translation(
          'Les om hvordan vi bruker dine personopplysninger',
          'Read about how we use your personal data',
          'Les om korleis vi bruker personopplysningane dine',
        ),
        a11yHint: translation(
          'Aktiver for å lese mer på ekstern side',
          'Activate to read more (external content)',
          'Aktiver for å lese meir på ekstern side',
        ),
      },
      controlPanel: {
        title: translation(
          'Kontrollpanel for datainnsamling',
          'Control panel for data collection',
          'Kontrollpanel for datainnsamling',
        ),
        subTitle: translation(
          'Du kan se og laste ned data som blir samlet om dine reisevaner. Det gjelder også data om busser og holdeplasser du er i nærheten av.',
          'You can view and download data that is collected about your travel habits. This also applies to data about buses and stops you are close to.',
          'Du kan sjå og laste ned data som blir samla om reisevanane dine. Det gjeld også data om bussar og haldeplassar du er i nærleiken av.',
        ),
        a11yHint: translation(
          'Aktivér for å gå til kontrollpanel for datainnsamling (ekstern side)',
          'Activate to go to control panel for data collection (external content)',
          'Aktiver for å gå til kontrollpanel for datainnsamling (ekstern side)',
        ),
      },
    },
    consents: {
      title: translation('Samtykke', 'Consent', 'Samtykke'),
      items: {
        CollectTravelHabits: {
          title: translation('Samle reisevaner', 'Collect travel habits', 'Samle reisevanar'),
          subText: translation(
            'Du samtykker til at vi samler inn og analyserer reisevanene dine, for eksempel hvilke holdeplasser du er i nærheten av, hvilke busser du tar, hvor du reiser, og om du går, sykler eller kjører bil. Vi bruker dataene til å forbedre reisetilbudet i regionen. Samtykket gjør også at vi kan sende deg relevante undersøkelser.',
            'You consent to us collecting and analysing your travel habits, for example which stops you are close to, which buses you take, where you travel, and whether you walk, cycle or go by car. We use the data to improve the travel services in the region. The consent also lets us send you relevant surveys.',
            'Du samtykker til at vi samlar inn og analyserer reisevanane dine, til dømes kva haldeplassar du er i nærleiken av, kva bussar du tek, kor du reiser, og om du går, syklar eller køyrer bil. Vi bruker dataa til å forbetre reisetilbodet i regionen. Samtykket gjer også at vi kan sende deg relevante undersøkingar.',
          ),
        },
      },
    },
  },
  clearCollectedData: {
    label: translation('Tøm innsamlet data', 'Clear collected data', 'Tøm innsamla data'),
    a11yHint: translation(
      'Aktivér for å tømme innsamlet data',
      'Activate to clear collected data',
      'Aktivér for å tømme innsamla data',
    ),
    confirmTitle: translation(
      'Er du sikker på at du vil slette innsamlet data?',
      'Are you sure you want to delete collected data?',
      'Er du sikker på at du vil slette innsamla data?',
    ),
    alert: {
      cancel: translation('Avbryt', 'Cancel', 'Avbryt'),
      confirm: translation('Tøm innsamlet data', 'Clear collected data', 'Tøm innsamla data'),
    },
  },
  permissionsAlert: {
    title: translation(
      '“Orv” vil bruke Bluetooth, posisjonen din også når appen ikke er åpen, bevegelses- og treningsaktivitet',
      '“Orv” wants to use Bluetooth, your location when the app is closed, and motion and fitness activity',
      '“Orv” vil bruke Bluetooth, posisjonen din også når appen ikkje er open, bevegelses- og treningsaktivitet',
    ),
    message: translation(
      'Tillatelsene gir oss innsikt i hvor og hvordan kundene reiser, for eksempel om de sykler, går eller kjører i stedet for å ta bussen. Det hjelper oss med å forbedre reisetilbudet.',
      'The permissions give us insight into where and how customers travel, for example whether they cycle, walk or drive instead of taking the bus. This helps us improve our services.',
      'Løyva gir oss innsikt i kor og korleis kundane reiser, til dømes om dei syklar, går eller køyrer i staden for å ta bussen. Det hjelper oss med å forbetre reisetilbodet.',
    ),
    action: translation('Gå til innstillinger', 'Open settings', 'Gå til innstillingar'),
  },
};
