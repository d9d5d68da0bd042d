import { translation } from '@/core/translations/commons';

export const BonusProgramTexts = {
  bonusPoints: translation('bonuspoeng', 'bonus points', 'bonuspoeng'),
  costA11yLabel: (n: number) =>
    translation(`Koster ${n} bonuspoeng`, `Costs ${n} bonus points`, `Kostar ${n} bonuspoeng`),
  youHave: translation('Du har ', 'You have ', 'Du har '),
  yourBonusBalanceA11yLabel: (n?: number) =>
    translation(
      `Du har ${n ?? 'ukjent antall'} bonuspoeng`,
      `You have ${n ?? 'unknown number of'} bonus points`,
      `Du har ${n ?? 'ukjent mengde'} bonuspoeng`,
    ),
  bonusProfile: {
    header: {
      title: translation('Bonus', 'Bonus', 'Bonus'),
    },
    yourBonusPoints: translation('Dine bonuspoeng', 'Your bonus points', 'Bonuspoenga dine'),
    spendPoints: {
      heading: translation('Våre bonuser', 'Our bonuses', 'Bonusane våre'),
    },
    noData: translation(
      'Vi klarer ikke hente informasjon om Bonus. Sjekk om du har internett og prøv på nytt.',
      'We are unable to fetch information about Bonus. Check your internet connection and try again.',
      'Me klarar ikkje hente informasjon om Bonus. Sjekk om du har internett og prøv på nytt.',
    ),
    noProfile: translation(
      'Logg inn for å tjene og bruke poeng',
      'Log in to earn and spend points',
      'Logg inn for å tene og bruke poeng',
    ),
    noBonusBalance: translation(
      'Vi klarer ikke vise poengene dine akkurat nå. Du vil fortsatt tjene poeng som vanlig.',
      'We are unable to display your points right now. You will still earn points as usual.',
      'Me klarer ikkje visa poenga dine akkurat no. Du vil framleis tena poeng som vanleg.',
    ),
    noBonusProducts: translation(
      'Vi klarer ikke vise fordelene akkurat nå. Du vil fortsatt tjene poeng som vanlig.',
      'We are unable to display the benefits right now. You will still earn points as usual.',
      'Me klarer ikkje visa fordelane akkurat no. Du vil framleis tene poeng som vanleg.',
    ),
    readMore: {
      heading: translation('Les mer', 'Read more', 'Les meir'),
    },
  },
};
