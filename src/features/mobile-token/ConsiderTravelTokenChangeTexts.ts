import { translation } from '@/core/translations/commons';

export const ConsiderTravelTokenChangeTexts = {
  title: translation(
    'Endre hvor billettene er tilgjengelige fra',
    'Change where the tickets are available from',
    'Endre kvar billettane er tilgjengelege frå',
  ),
  description: translation(
    'Billettene dine vil alltid ligge trygt lagret på denne brukerkontoen.',
    'Your tickets will always be safely stored on this user account.',
    'Billettane dine vil alltid ligge trygt lagra på denne brukarkontoen.',
  ),
  activeTravelTokenInfoBox: {
    title: (isTravelCard: boolean) =>
      isTravelCard
        ? translation(
            'Dine billetter er tilgjengelige fra Zolkort:',
            'Your tickets are available from Zolcard:',
            'Billettane dine er tilgjengelege frå Zolkort:',
          )
        : translation(
            'Dine billetter er tilgjengelige fra mobil:',
            'Your tickets are available from mobile:',
            'Billettane dine er tilgjengelege frå mobil:',
          ),
    change: translation('Endre', 'Change', 'Endre'),
  },
  nextButton: translation('Neste', 'Next', 'Neste'),
};
