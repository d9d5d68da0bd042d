import type { LanguageText } from '../records';
import { inThreeLanguages } from './inThreeLanguages';
import { productIds, type ProductName } from './productIds';
import { userProfiles } from './userProfiles';

type Texts = Parameters<typeof inThreeLanguages>;
type Traveller = keyof typeof userProfiles;

interface Details {
  travellers: Traveller[];
  /** Where it is sold. */
  channels?: string[];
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

const fareProduct = (
  id: ProductName,
  type: string,
  names: Texts,
  { travellers, channels = ['app', 'web'], ...details }: Details,
) => ({
  id: productIds[id],
  version: '1',
  type,
  distributionChannel: channels,
  name: { lang: 'nob', value: names[0] },
  alternativeNames: inThreeLanguages(...names),
  limitations: { userProfileRefs: travellers.map((traveller) => userProfiles[traveller].id) },
  ...details,
});

/** One period ticket for each length, to choose from by the number of days. */
const periodTicket = (days: 7 | 30 | 180, isDefault?: boolean) =>
  fareProduct(
    `period${days}`,
    'period',
    [`${days}-dagersbillett`, `${days}-dagarsbillett`, `${days}-day ticket`],
    {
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
    },
  );

export const preassignedFareProducts = [
  fareProduct('single', 'single', ['Enkeltbillett', 'Enkeltbillett', 'Single ticket'], {
    travellers: EVERYBODY,
    isDefault: true,
    productDescription: inThreeLanguages(
      'Gjelder i **90 minutter** i én sone, og 30 minutter lenger for hver sone til.',
      'Gjeld i **90 minutt** i éi sone, og 30 minutt lenger for kvar sone til.',
      'Valid for **90 minutes** in one zone, and 30 minutes longer for each further zone.',
    ),
  }),
  fareProduct('hour24', 'hour24', ['24-timersbillett', '24-timarsbillett', '24-hour ticket'], {
    travellers: ADULTS_AND_CHILDREN,
    isDefault: true,
    productDescription: inThreeLanguages(
      'Gjelder på buss og trikk i hele regionen i 24 timer.',
      'Gjeld på buss og trikk i heile regionen i 24 timar.',
      'Valid on buses and trams in the whole region for 24 hours.',
    ),
  }),
  fareProduct('night', 'night', ['Nattbillett', 'Nattbillett', 'Night ticket'], {
    travellers: ['adult'],
    isDefault: true,
    productDescription: inThreeLanguages(
      'Gjelder på nattbussene fra midnatt til klokka 6.',
      'Gjeld på nattbussane frå midnatt til klokka 6.',
      'Valid on the night buses from midnight until 6 am.',
    ),
  }),
  periodTicket(7),
  periodTicket(30, true),
  periodTicket(180),
  fareProduct('youth', 'youth', ['Ungdomsbillett', 'Ungdomsbillett', 'Youth ticket'], {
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
    productDescription: inThreeLanguages(
      'Gjelder på buss og trikk i hele regionen i 30 dager.',
      'Gjeld på buss og trikk i heile regionen i 30 dagar.',
      'Valid on buses and trams in the whole region for 30 days.',
    ),
  }),
  fareProduct('carnet', 'carnet', ['Klippekort buss', 'Klippekort buss', 'Bus punch card'], {
    travellers: ADULTS_AND_CHILDREN,
    isDefault: true,
    productDescription: inThreeLanguages(
      'Ti reiser, hver i 90 minutter. Du klipper når du går om bord.',
      'Ti reiser, kvar i 90 minutt. Du klipper når du går om bord.',
      'Ten journeys of 90 minutes each. Punch the card when you board.',
    ),
  }),
  fareProduct('boat', 'boat-single', ['Enkeltbillett båt', 'Enkeltbillett båt', 'Single boat ticket'], {
    travellers: EVERYBODY,
    isDefault: true,
    productDescription: inThreeLanguages(
      'Gjelder én vei mellom to kaier, og i 3 timer.',
      'Gjeld éin veg mellom to kaier, og i 3 timar.',
      'Valid one way between two quays, for 3 hours.',
    ),
  }),
  fareProduct(
    'boatPeriod',
    'boat-period',
    ['30-dagersbillett båt', '30-dagarsbillett båt', '30-day boat ticket'],
    {
      travellers: EVERYBODY,
      isDefault: true,
      durationDays: 30,
      productDescription: inThreeLanguages(
        'Reis så mye du vil mellom to kaier i 30 dager.',
        'Reis så mykje du vil mellom to kaier i 30 dagar.',
        'Travel as much as you like between two quays for 30 days.',
      ),
    },
  ),
  fareProduct('school', 'school', ['Skolebillett', 'Skulebillett', 'School ticket'], {
    travellers: ['child', 'youth'],
    channels: ['school'],
    productDescription: inThreeLanguages(
      'Gjelder mellom hjemmet og skolen på skoledager.',
      'Gjeld mellom heimen og skulen på skuledagar.',
      'Valid between home and school on school days.',
    ),
  }),
  fareProduct('scooter', 'scooter', ['Sparkesykkel', 'Sparkesykkel', 'Scooter'], {
    travellers: [],
    channels: [],
  }),
];
