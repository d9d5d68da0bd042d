import { translation } from '@/core/translations/commons';

export const ShareTravelHabitsTexts = {
  title: translation(
    'Vil du dele data om dine reisevaner?',
    'Do you want to share data about your travel habits?',
    'Vil du dele data om reisevanane dine?',
  ),
  description: {
    improvement: translation(
      'Med din hjelp kan vi gjøre reisetilbudet vårt enda bedre for deg.',
      'With your help, we can improve our services to make them better for you.',
      'Med di hjelp kan vi gjere reisetilbodet vårt enda betre for deg.',
    ),
    safety: translation(
      'Å dele data med oss er trygt, og du kan når som helst ombestemme deg.',
      'Sharing data with us is safe and you can change your mind at any time.',
      'Å dele data med oss er trygt, og du kan når som helst ombestemme deg.',
    ),
  },
  readMoreAboutDataSharing: translation(
    'Les hvordan vi bruker dine personopplysninger',
    'Read about how we use your personal data',
    'Les korleis vi brukar personopplysningane dine',
  ),
  readMoreAboutDataSharingA11yHint: translation(
    'Les hvordan vi bruker dine personopplysninger på ekstern side',
    'Read how we use your personal data (external content)',
    'Les korleis vi brukar personopplysningane dine på ekstern side',
  ),
  bluetoothInfo: translation(
    'Hvis du tillater at appen bruker Bluetooth, skrur du samtidig på deling av dine reisevaner og av busser og holdeplasser i nærheten av deg. Du skrur også på varslinger om relevante undersøkelser.',
    'If you allow the app to use Bluetooth, you simultaneously turn on the sharing of your travel habits and of buses and stops near you. You also turn on notifications about relevant surveys.',
    'Om du tillet at appen brukar Bluetooth, skrur du samtidig på deling av reisevanane dine og av bussar og haldeplassar i nærheita av deg. Du skrur også på varslingar om relevante undersøkingar.',
  ),
  choosePermissions: translation('Velg tillatelser', 'Choose permissions', 'Vel løyve'),
  permissions: {
    bluethooth: {
      title: translation('Bluetooth', 'Bluetooth', 'Bluetooth'),
      message: translation(
        'Du tillater at appen kjenner igjen busser og holdeplasser i nærheten av deg. Da kan vi analysere hvor du og andre kunder reiser, og sende deg relevante undersøkelser. Dataene hjelper oss med å forbedre reisetilbudet.',
        'You allow the app to recognise buses and bus stops near you. This lets us analyse where you and other customers travel, and send you relevant surveys. The data helps us improve our services.',
        'Du tillet at appen kjenner att bussar og haldeplassar i nærleiken av deg. Då kan vi analysere kor du og andre kundar reiser, og sende deg relevante undersøkingar. Dataa hjelper oss med å forbetre reisetilbodet.',
      ),
    },
    locationAlways: {
      title: translation('Posisjon', 'Location', 'Posisjon'),
      message: translation(
        'I tillegg til å kunne vise din posisjon i kart og til å planlegge reiser, vil vi få verdifull læring når appen er lukket om hvor du og andre kunder reiser. Det vil hjelpe oss til å kunne forbedre ditt reisetilbud.',
        'In addition to being able to show your location on maps and to plan journeys, we will gain valuable learning when the app is closed about where you and other customers travel. The data is used to improve our services to make them better for you.',
        'I tillegg til å kunne vise posisjonen din i kart og til å planleggje reiser, vil vi få verdifull læring når appen er lukka om kor du og andre kundar reiser. Det vil hjelpe oss til å kunne forbetre reisetilbodet.',
      ),
    },
    locationWhenInUse: {
      title: translation('Posisjon', 'Location', 'Posisjon'),
      message: translation(
        'Vi bruker posisjon til å vise din posisjon i kart og reisesøk, og til å finne holdeplasser og steder i nærheten.',
        'We use your location to display it on maps and in travel searches, and to find stops and places nearby.',
        'Vi brukar posisjon til å vise posisjonen din i kart og reisesøk, og til å finne haldeplassar og stader i nærleiken.',
      ),
    },
    motion: {
      title: translation('Fysisk aktivitet', 'Physical activity', 'Fysisk aktivitet'),
      message: translation(
        'Du tillater at vi bruker aktivitetsdata for å lære om reisevaner. Vi kan for eksempel se om kunder sykler, går eller kjører i stedet for å ta bussen. Dataene hjelper oss med å forbedre reisetilbudet.',
        'You allow us to use activity data to learn about travel habits. For example, we can see whether customers cycle, walk or drive rather than take the bus. The data helps us improve our services.',
        'Du tillet at vi bruker aktivitetsdata for å lære om reisevanar. Vi kan til dømes sjå om kundar syklar, går eller køyrer i staden for å ta bussen. Dataa hjelper oss med å forbetre reisetilbodet.',
      ),
    },
  },
};
