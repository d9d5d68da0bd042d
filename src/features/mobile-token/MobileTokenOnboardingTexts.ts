import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

export const MobileTokenOnboardingTexts = orgSpecificTranslations(
  {
    ok: translation('OK', 'OK', 'OK'),
    error: {
      heading: translation(
        'Det ser ut som det tar litt tid...',
        "It looks like it's taking a while...",
        'Det ser ut som det tek litt tid...',
      ),
      description: translation(
        'Vi får ikke knyttet et Zolkort eller en mobil til profilen din. Sjekk at du har tilgang på nett.\n\nHvis du ikke er på nett, vil appen prøve på nytt når du er koblet på igjen.\n\nOm problemet vedvarer kan du ta kontakt med Orv kundesenter.',
        "We can't connect a Zolcard or phone to your profile. Check your internet connection.\n\nIf you are not online, the app will try again when you are connected.\n\nIf the problem persists, please contact Orv service center.",
        'Vi får ikkje knytt eit Zolkort eller ein mobil til profilen din. Sjekk at du har tilgang på nett.\n\nViss du ikkje er på nett, vil appen prøve på nytt når du er kopla på igjen.\n\nOm problemet held fram, kan du ta kontakt med Orv kundesenter.',
      ),
    },
    withoutTravelcard: {
      error: {
        description: translation(
          'Vi får ikke knyttet en mobil til brukeren din. Sjekk at du har tilgang på nett.\n\nHvis du ikke er på nett, vil appen prøve på nytt når du er koblet på igjen.\n\nTa kontakt med Orv kundesenter.',
          "We can't connect a phone to your user. Check your internet connection.\n\nIf you are not online, the app will try again when you are connected.\n\nIf the problem persists, please contact Orv service center.",
          'Vi får ikkje knytt ein mobil til brukaren din. Sjekk at du har tilgang på nett.\n\nViss du ikkje er på nett, vil appen prøve på nytt når du er kopla på igjen.\n\nTa kontakt med Orv kundesenter.',
        ),
      },
    },
  },
  {},
);
