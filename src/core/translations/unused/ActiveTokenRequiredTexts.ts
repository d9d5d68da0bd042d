import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

export const ActiveTokenRequiredTexts = orgSpecificTranslations(
  {
    ticketNotAvailable: translation(
      'Billetten er ikke tilgjengelig på',
      'The ticket is not available on',
      'Billetten er ikkje tilgjengeleg på',
    ),
    travelCard: translation('Zolkort', 'Zolcard', 'Zolkort'),
    switchToMobile: translation(
      'Bytt til mobil for å gjennomføre kjøpet.',
      'Switch to mobile to complete the purchase.',
      'Byt til mobil for å gjennomføre kjøpet.',
    ),
    actionMessage: translation(
      'Denne handlingen vil flytte alle dine aktive billetter fra Zolkort til mobil.',
      'This action will move all your active tickets from Zolcard to mobile.',
      'Handlinga vil flytte alle de aktive billettane dine frå Zolkort til mobil.',
    ),
  },
  {},
);
