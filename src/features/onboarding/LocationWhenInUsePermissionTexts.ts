import { translation } from '@/core/translations/commons';

export const LocationWhenInUsePermissionTexts = {
  title: translation('Gjør kart og søk enklere', 'Make map and search easier', 'Gjer kart og søk enklare'),
  description: translation(
    'Du kan tillate appen å bruke din posisjon for å vise hvor du er og finne nærliggende holdeplasser i søk.',
    'You can allow the app to use your location to show where you are and find nearby stops in search.',
    'Du kan gi appen løyve til å bruke posisjonen din for å vise kor du er og finne nærliggande haldeplassar i søk.',
  ),
  button: translation('Velg tillatelser', 'Choose permissions', 'Vel løyve'),
};
