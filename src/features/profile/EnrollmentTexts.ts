/*
 * Holds the wording for joining a closed test group with a code: the invitation to do so, the
 * input and its button, and the answer afterwards. Each text is given in Bokmål, English and
 * Nynorsk, in that order.
 */
import { translation } from '@/core/translations/commons';

/**
 * `success` and `warning` are the two answers to a code that was sent. The warning says outright
 * that the code is invalid, so it fits a refused code and would mislead if shown for, say, a lost
 * connection.
 */
export const EnrollmentTexts = {
  header: translation('Ny funksjonalitet', 'New features', 'Ny funksjonalitet'),
  info: translation(
    'I forbindelse med utvikling av denne appen har vi enkelte lukkede grupper for å prøve ut funksjonalitet. Hvis du har fått en kode for å melde deg inn i en slik gruppe, kan du gjøre det her.',
    'While developing this app we are running closed groups to try out some new features. If you have been given a code to join such a group, you may do so here.',
    'I forbindelse med utviklinga av denne appen har vi nokre lukka grupper for å prøve ut funksjonalitet. Dersom du har fått ein kode for å melde deg inn i ei slik gruppe, kan du legge den inn her.',
  ),
  betaButtonLabel: translation(
    'Jeg har kode til ny funkjonalitet',
    'I have a code for new features',
    'Eg har kode til ny funksjonalitet',
  ),
  success: translation(
    'Du ble innrullert i den lukkede gruppen!',
    'You were enrolled in the closed  group!',
    'Du vart lagt til i den lukka gruppa!',
  ),
  label: translation('Kode', 'Code', 'Kode'),
  button: translation('Send inn kode', 'Send code', 'Send inn kode'),
  warning: translation(
    'Du har sendt en ugyldig invitasjonskode. Prøv igjen, eller kontakt oss i appchat dersom den ikke fungerer.',
    'You have tried an invalid invitation code. Try again, or contact us by chat if it is not working.',
    'Du har lagt inn ein ugyldig invitasjonskode. Prøv igjen, eller kontakt oss i appchatten dersom det ikkje fungerer.',
  ),
};
