/*
 * Holds the words of the screen that asks for an update, each in Norwegian Bokmål, English and
 * Nynorsk, in that order.
 */
import { translation } from '@/core/translations/commons';

/**
 * The language follows from the position alone. All three are plain strings, so the compiler can't
 * notice two that are swapped. The screen's test finds the button and the error by their English
 * words.
 */
export const ForceUpdateTexts = {
  header: translation('Du må oppdatere appen', 'Update required', 'Du må oppdatere appen'),
  subText: translation(
    'Denne versjonen av appen er veldig utdatert og fungerer ikke lenger. Oppdater til en nyere versjon for å få tilgang igjen.',
    'This version of the app is very outdated and is no longer working. Update to a newer version to regain access.',
    'Denne versjonen av appen er veldig utdatert og fungerer ikkje lenger. Oppdater til ein nyare versjon for å få tilgang igjen.',
  ),
  externalButton: translation('Oppdater appen', 'Update the app', 'Oppdater appen'),
  errorMessage: translation(
    'Noe gikk galt. Vennligst prøv på nytt, eller gå inn i app-butikken på enheten din for å oppdatere.',
    'Something went wrong. Please try again, or go to the store on your device to update the app.',
    'Noko gjekk gale. Ver venleg og prøv på nytt, eller gå inn i app-butikken på eininga di for å oppdatere.',
  ),
};
