import { stopPlaces } from '../network/network';
import { getCityZones, getTariffZones } from '../queries/zones';
import { preassignedFareProducts } from './fareProducts';
import { fareProductTypes } from './fareProductTypes';
import { inThreeLanguages } from './inThreeLanguages';
import { createLinks } from './links';
import { createSharedMobility } from './sharedMobility';
import { travelSearchFilters } from './travelSearchFilters';
import { userProfiles } from './userProfiles';
import { VAT_PERCENT } from './vatPercent';

/** Lists that the operator's sales system writes, each as one JSON text. */
const createReferenceData = () => ({
  preassignedFareProducts_v2: JSON.stringify(preassignedFareProducts),
  tariffZones: JSON.stringify(getTariffZones()),
  cityZones: JSON.stringify(getCityZones()),
  userProfiles: JSON.stringify(Object.values(userProfiles)),
});

const idOf = (name: string) => stopPlaces.find((stopPlace) => stopPlace.name === name)!.id;

const freeConnection = (from: string, to: string) => [
  { from: idOf(from), to: idOf(to), isFree: true },
  { from: idOf(to), to: idOf(from), isFree: true },
];

/** Boat trips without a ticket. */
export const freeConnections = [
  ...freeConnection('Breineset ferjekai', 'Kvalvika ferjekai'),
  ...freeConnection('Fagernes hurtigbåtkai', 'Tverrvik hurtigbåtkai'),
];

const notificationConfig = {
  groups: [
    {
      id: 'period',
      enabled: true,
      salesPackages: [],
      toggleTitle: inThreeLanguages('Periodebillett', 'Periodebillett', 'Period ticket'),
      toggleDescription: inThreeLanguages(
        'Varsle meg før billetten går ut',
        'Varsle meg før billetten går ut',
        'Tell me before my ticket runs out',
      ),
    },
    {
      id: 'single',
      enabled: true,
      salesPackages: [],
      toggleTitle: inThreeLanguages('Enkeltbillett', 'Enkeltbillett', 'Single ticket'),
      toggleDescription: inThreeLanguages(
        'Varsle meg ti minutter før billetten går ut',
        'Varsle meg ti minutt før billetten går ut',
        'Tell me ten minutes before my ticket runs out',
      ),
    },
  ],
  modes: [
    { id: 'push', enabled: true },
    { id: 'mail', enabled: true },
  ],
};

/** The documents of the collection "configuration", by id. */
export const createConfiguration = (sandboxUrl: string): Record<string, object> => ({
  referenceData: createReferenceData(),
  other: {
    vatPercent: VAT_PERCENT,
    contactPhoneNumber: '+4700000000',
    modesWeSellTicketsFor: [
      'localBus',
      'regionalBus',
      'expressBus',
      'nightBus',
      'localTram',
      'highSpeedPassengerService',
    ],
  },
  paymentTypes: { app: ['vipps', 'visa', 'mastercard', 'amex'] },
  fareProductTypeConfigs: fareProductTypes,
  travelSearchFilters,
  appTexts: {
    discountInfo: inThreeLanguages(
      'Jo oftere du reiser, jo billigere blir enkeltbillettene. Rabatten regnes ut fra de siste 30 dagene.',
      'Jo oftare du reiser, jo billigare blir enkeltbillettane. Rabatten blir rekna ut frå dei siste 30 dagane.',
      'The more often you travel, the cheaper your single tickets get. The discount follows your last 30 days.',
    ),
  },
  urls: createLinks(sandboxUrl),
  mobility: createSharedMobility(sandboxUrl),
  harborConnectionOverrides: { overrides: freeConnections },
  notificationConfig,
  stopSignalButtonConfig: {
    activationWindowStartMinutesBefore: 60,
    activationWindowEndMinutesBefore: 2,
    modes: [{ mode: 'bus' }, { mode: 'tram' }],
  },
});
