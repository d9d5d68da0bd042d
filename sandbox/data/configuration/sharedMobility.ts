import { linkToLogo } from '../../website/rentalApps';
import { sharedMobilityOperators } from '../network/sharedMobility';
import { inThreeLanguages } from './inThreeLanguages';
import { benefitIdsRequiringValueCode, operatorBenefits } from './operatorBenefits';

type Texts = Parameters<typeof inThreeLanguages>;

const rule = (id: string, illustration: string, texts: Texts) => ({
  id,
  illustration,
  description: inThreeLanguages(...texts),
});

const faq = (id: string, titles: Texts, descriptions: Texts) => ({
  id,
  title: inThreeLanguages(...titles),
  description: inThreeLanguages(...descriptions),
});

export const createSharedMobility = (sandboxUrl: string) => ({
  operators: sharedMobilityOperators.map(({ id, name, formFactors }) => ({
    id,
    name,
    formFactors: [...formFactors],
    showInApp: true,
    isDeepIntegrationEnabled: id === 'kystspark',
    benefits: operatorBenefits[id] ?? [],
    brandAssets: { brandLastModified: '2025-01-01', brandImageUrl: linkToLogo(sandboxUrl, id) },
  })),
  scooterFaqs: [
    faq(
      'end-trip',
      ['Jeg får ikke avsluttet turen', 'Eg får ikkje avslutta turen', 'I cannot end my trip'],
      [
        'Sjekk at sparkesykkelen står i en tillatt sone. Kontakt utleieren hvis det ikke hjelper.',
        'Sjekk at sparkesykkelen står i ei tillaten sone. Kontakt utleigaren om det ikkje hjelper.',
        'Check that the scooter stands in an allowed zone. Contact the operator if that does not help.',
      ],
    ),
    faq(
      'damaged',
      ['Sparkesykkelen er skadet', 'Sparkesykkelen er skada', 'The scooter is damaged'],
      [
        'Ikke kjør videre. Parker trygt, avslutt turen og meld fra til utleieren.',
        'Ikkje køyr vidare. Parker trygt, avslutt turen og meld frå til utleigaren.',
        'Do not ride on. Park safely, end the trip and tell the operator.',
      ],
    ),
  ],
  scooterConsentLines: [
    rule('alone', 'rule-two-people', [
      'Kjør alene. Det er bare lov med én på sparkesykkelen.',
      'Køyr åleine. Det er berre lov med éin på sparkesykkelen.',
      'Ride alone. Only one person is allowed on a scooter.',
    ]),
    rule('sober', 'rule-alcohol', [
      'Kjør edru. Promillegrensa er 0,2.',
      'Køyr edru. Promillegrensa er 0,2.',
      'Ride sober. The limit is a blood alcohol level of 0.02%.',
    ]),
    rule('helmet', 'rule-helmet', [
      'Bruk hjelm. Det er påbudt for alle under 15 år.',
      'Bruk hjelm. Det er påbode for alle under 15 år.',
      'Wear a helmet. Everybody under 15 must.',
    ]),
    rule('age', 'youth', [
      'Du må ha fylt 18 år for å leie.',
      'Du må ha fylt 18 år for å leige.',
      'You must be 18 or older to rent one.',
    ]),
  ],
  bonusProducts: [
    {
      id: 'city-bike-hour',
      isActive: true,
      operatorId: 'storhamnbysykkel',
      formFactors: ['BICYCLE'],
      price: { amount: 50, currencyCode: 'ORV_BONUS_POINT' },
      paymentDescription: inThreeLanguages(
        'Betal med 50 bonuspoeng',
        'Betal med 50 bonuspoeng',
        'Pay with 50 bonus points',
      ),
      productDescription: {
        title: inThreeLanguages('En time bysykkel', 'Ein time bysykkel', 'One hour of city bike'),
        description: inThreeLanguages(
          'Bytt 50 bonuspoeng mot en time på bysykkel.',
          'Byt 50 bonuspoeng mot ein time på bysykkel.',
          'Exchange 50 bonus points for one hour on a city bike.',
        ),
      },
    },
  ],
  bonusTexts: {
    howBonusWorks: {
      title: inThreeLanguages('Slik virker bonusen', 'Slik verkar bonusen', 'How the bonus works'),
      description: inThreeLanguages(
        'Du får ett poeng for hver tiende krone du reiser for.',
        'Du får eitt poeng for kvar tiande krone du reiser for.',
        'You get one point for every ten kroner that you travel for.',
      ),
    },
  },
  benefitIdsRequiringValueCode,
});
