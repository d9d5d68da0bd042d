import { inThreeLanguages } from './configuration/inThreeLanguages';

/** What travellers can read about tickets in general, by collection and id. */
export const tips: Record<string, object> = {
  'tipsAndInformation/zones': {
    title: inThreeLanguages('Soner', 'Soner', 'Zones'),
    description: inThreeLanguages(
      'Billetten må gjelde i **alle soner** som du reiser gjennom, også der du bare bytter.',
      'Billetten må gjelde i **alle soner** som du reiser gjennom, òg der du berre byter.',
      'Your ticket must be valid in **all zones** that you travel through, also where you only change.',
    ),
  },
  'tipsAndInformation/inspection': {
    title: inThreeLanguages('Billettkontroll', 'Billettkontroll', 'Ticket inspection'),
    description: inThreeLanguages(
      'Vis koden på billetten. Den virker også uten nett.\n\n- Skru opp lyset på skjermen.\n- Ta med legitimasjon hvis du reiser med rabatt.',
      'Vis koden på billetten. Han verkar òg utan nett.\n\n- Skru opp lyset på skjermen.\n- Ta med legitimasjon viss du reiser med rabatt.',
      'Show the code of your ticket. It also works offline.\n\n- Turn up the light of your screen.\n- Bring your ID if you travel at a reduced price.',
    ),
  },
  'tipsAndInformation/luggage': {
    title: inThreeLanguages('Barnevogn og bagasje', 'Barnevogn og bagasje', 'Prams and luggage'),
    description: inThreeLanguages(
      'Barnevogn, rullestol og vanlig bagasje er gratis. Sykkel får plass når det er rom.',
      'Barnevogn, rullestol og vanleg bagasje er gratis. Sykkel får plass når det er rom.',
      'Prams, wheelchairs and ordinary luggage travel for free. Bicycles are welcome when there is room.',
    ),
  },
};
