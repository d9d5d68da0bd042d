import type { LanguageText } from '../records';
import { inThreeLanguages } from './inThreeLanguages';
import { userProfiles } from './userProfiles';

type Texts = Parameters<typeof inThreeLanguages>;
type Traveller = keyof typeof userProfiles;

interface Details {
  travellers: Traveller[];
  isDefault?: boolean;
  durationDays?: number;
  productAliasId?: string;
  productAlias?: LanguageText[];
  description?: LanguageText[];
  productDescription?: LanguageText[];
  warningMessage?: LanguageText[];
}

const EVERYBODY: Traveller[] = ['adult', 'child', 'youth', 'student', 'senior', 'military'];
const ADULTS_AND_CHILDREN: Traveller[] = ['adult', 'child', 'senior'];

const fareProduct = (id: string, type: string, names: Texts, { travellers, ...details }: Details) => ({
  id: `ORV:PreassignedFareProduct:${id}`,
  version: '1',
  type,
  distributionChannel: ['app', 'web'],
  name: { lang: 'nob', value: names[0] },
  alternativeNames: inThreeLanguages(...names),
  limitations: { userProfileRefs: travellers.map((traveller) => userProfiles[traveller].id) },
  ...details,
});

/** One period ticket for each length, to choose from by the number of days. */
const periodTicket = (id: string, days: number, isDefault?: boolean) =>
  fareProduct(id, 'period', [`${days}-dagersbillett`, `${days}-dagarsbillett`, `${days}-day ticket`], {
    travellers: EVERYBODY,
    isDefault,
    durationDays: days,
    productAliasId: `period-${days}`,
    productAlias: inThreeLanguages(`${days} dager`, `${days} dagar`, `${days} days`),
    productDescription: inThreeLanguages(
      `Reis så mye du vil i de valgte sonene i **${days} dager**.`,
      `Reis så mykje du vil i dei valde sonene i **${days} dagar**.`,
      `Travel as much as you like in the chosen zones for **${days} days**.`,
    ),
  });

export const preassignedFareProducts = [
  fareProduct('2b90f7d4', 'single', ['Enkeltbillett', 'Enkeltbillett', 'Single ticket'], {
    travellers: EVERYBODY,
    isDefault: true,
    productDescription: inThreeLanguages(
      'Gjelder i **90 minutter** i én sone, og 30 minutter lenger for hver sone til.',
      'Gjeld i **90 minutt** i éi sone, og 30 minutt lenger for kvar sone til.',
      'Valid for **90 minutes** in one zone, and 30 minutes longer for each further zone.',
    ),
  }),
  fareProduct('47bb613e', 'hour24', ['24-timersbillett', '24-timarsbillett', '24-hour ticket'], {
    travellers: ADULTS_AND_CHILDREN,
    isDefault: true,
    productDescription: inThreeLanguages(
      'Gjelder på buss og trikk i hele regionen i 24 timer.',
      'Gjeld på buss og trikk i heile regionen i 24 timar.',
      'Valid on buses and trams in the whole region for 24 hours.',
    ),
  }),
  fareProduct('d08c5e19', 'night', ['Nattbillett', 'Nattbillett', 'Night ticket'], {
    travellers: ['adult'],
    isDefault: true,
    productDescription: inThreeLanguages(
      'Gjelder på nattbussene fra midnatt til klokka 6.',
      'Gjeld på nattbussane frå midnatt til klokka 6.',
      'Valid on the night buses from midnight until 6 am.',
    ),
  }),
  periodTicket('c3e7a925', 7),
  periodTicket('6dd9beab', 30, true),
  periodTicket('f51b2d68', 180),
  fareProduct('8f351521', 'youth', ['Ungdomsbillett', 'Ungdomsbillett', 'Youth ticket'], {
    travellers: ['child', 'youth'],
    isDefault: true,
    durationDays: 30,
    description: inThreeLanguages(
      '30 dager i hele regionen',
      '30 dagar i heile regionen',
      '30 days in the whole region',
    ),
    warningMessage: inThreeLanguages(
      'Ta med gyldig legitimasjon.',
      'Ta med gyldig legitimasjon.',
      'Bring a valid ID.',
    ),
  }),
  {
    ...fareProduct('', 'carnet', ['Klippekort buss', 'Klippekort buss', 'Bus punch card'], {
      travellers: ADULTS_AND_CHILDREN,
      isDefault: true,
      productDescription: inThreeLanguages(
        'Ti reiser, hver i 90 minutter. Du klipper når du går om bord.',
        'Ti reiser, kvar i 90 minutt. Du klipper når du går om bord.',
        'Ten journeys of 90 minutes each. Punch the card when you board.',
      ),
    }),
    id: 'ORV:AmountOfPriceUnitProduct:KlippekortBuss',
  },
  fareProduct('c4467e3a', 'boat-single', ['Enkeltbillett båt', 'Enkeltbillett båt', 'Single boat ticket'], {
    travellers: EVERYBODY,
    isDefault: true,
  }),
  fareProduct(
    '5f61ee14',
    'boat-period',
    ['30-dagersbillett båt', '30-dagarsbillett båt', '30-day boat ticket'],
    { travellers: EVERYBODY, isDefault: true, durationDays: 30 },
  ),
];
