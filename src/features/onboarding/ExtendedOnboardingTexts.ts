import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

export const ExtendedOnboardingTexts = orgSpecificTranslations(
  {
    welcome: {
      title: translation('Velkommen til appen Orv', 'Welcome to the Orv app', 'Velkommen til appen Orv'),
      titleA11yLabel: translation(
        'Velkommen til appen Orv',
        'Welcome to the ORV app',
        'Velkommen til appen Orv',
      ),
      description: {
        part1: translation(
          'Her kan du planlegge reisen og sjekke avgangstider i hele fylket. Du kan også kjøpe billetter i samme app. Flere tjenester og billettyper er på vei.',
          'Here you can plan your trips and check departure times throughout the county. You can also buy tickets in the same app. More services and ticket types are on the way.',
          'Her kan du planleggje reisa og sjekke avgangstider i heile fylket. Du kan også kjøpe billettar i same app. Fleire tenester og billettypar er på veg.',
        ),
      },
      mainButton: translation('Neste', 'Next', 'Neste'),
    },
    intercom: {
      title: translation(
        'Bidra til å gjøre appen bedre',
        'Help us make the app better',
        'Bidra til å gjere appen betre',
      ),
      description: translation(
        'Vi vil gjerne ha tilbakemeldinger for å gjøre appen bedre. Det enkleste er å bruke chatten øverst til høyre. Chatten er anonym.',
        'We welcome your feedback to make the app better. The easiest way is to use the chat in the upper right corner. The chat is anonymous.',
        'Vi vil gjerne ha tilbakemeldingar for å gjere appen betre. Det enklaste er å bruke chatten øvst til høgre. Chatten er anonym.',
      ),
      mainButton: translation('Neste', 'Next', 'Neste'),
    },
    goodToKnow: {
      title: translation('Greit å vite', 'Good to know', 'Greit å vite'),
      description: translation(
        'Når du gjør et reisesøk får du opp forslag til hvordan du kan reise. En korrespondanse som er garantert, er merket med korrespondanse.',
        'When you perform a travel search, you will receive suggestions on how to travel. A guaranteed connection is marked with correspondance.',
        'Når du gjer eit reisesøk får du opp forslag til korleis du kan reise. Ein korrespondanse som er garantert er merka med korrespondanse.',
      ),
      mainButton: translation('Neste', 'Next', 'Neste'),
    },
    alsoGoodToKnow: {
      title: translation('Også greit å vite', 'Also good to know', 'Også greit å vite'),
      description: translation(
        'Billetten du kjøper blir gyldig med én gang eller til avgangen du velger. Husk at kjøpet av billetten ikke er en reservasjon på avgangen.',
        'The ticket you purchase becomes valid immediately or for the departure time you choose. Please note that purchasing the ticket does not reserve your spot on the departure.',
        'Billetten du kjøper blir gyldig med ein gong eller til avgangen du vel. Husk at kjøpet av billetten ikkje er ein reservasjon på avgangen.',
      ),
      mainButton: translation('Neste', 'Next', 'Neste'),
    },
  },
  {},
);
