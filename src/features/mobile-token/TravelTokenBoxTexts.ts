/*
 * Holds the wording of TravelTokenBox, each text in Bokmål, English and Nynorsk, in that order.
 * The box passes an entry to t to get the language in use. Some entries are whole messages, while
 * others are halves of a sentence that the box joins itself.
 */
import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

/**
 * The title ends in a space in all three languages because the box joins it to the place with a
 * bare +: "Your tickets are available from " and "this device". The places therefore begin without
 * a space and must fit grammatically after "from". The text noInspectableToken appears together
 * with select, never with change.
 */
export const TravelTokenBoxTexts = orgSpecificTranslations(
  {
    /** What follows comes from the suffixes, or is the card's name. */
    title: translation(
      'Dine billetter er tilgjengelige fra ',
      'Your tickets are available from ',
      'Billettane dine er tilgjengelege frå ',
    ),
    thisDeviceSuffix: translation('denne enheten', 'this device', 'denne eininga'),
    otherDeviceSuffix: translation('en annen enhet', 'another device', 'ei anna eining'),
    zolcardName: translation('Zolkort', 'Zolcard', 'Zolkort'),
    errorMessages: {
      tokensNotLoadedTitle: translation(
        'Klarer ikke hente informasjon om Zolkort / mobil.',
        'Unable to retrieve information about your Zolcard / phone.',
        'Klarer ikkje hente informasjon om Zolkort / mobil.',
      ),
      tokensNotLoaded: translation(
        'Billetter må brukes på enten et Zolkort eller en mobil, men akkurat nå klarer vi ikke finne ut hvor den er i bruk. Sjekk at du har tilgang på nett der du er.',
        'Tickets must be used on either a Zolcard or phone, but right now we are unable to find where the ticket is in use. Check that you have internet access.',
        'Billettar må brukast på anten eit Zolkort eller ein mobil, men akkurat no klarer vi ikkje finne ut kvar han er i bruk. Sjekk at du har tilgang på nett der du er.',
      ),
      noInspectableToken: translation(
        'Billetter må brukes på enten Zolkort eller mobil. Vennligst velg hvor du vil bruke dine billetter.',
        'Tickets must be used on either Zolcard or phone. Please select where you want to use your tickets.',
        'Billettar må brukast på anten Zolkort eller mobil. Ver venleg og vel kvar du vil bruke billettane dine.',
      ),
    },
    change: translation('Endre', 'Change', 'Endre'),
    select: translation('Velg', 'Select', 'Vel'),
  },
  {},
);
