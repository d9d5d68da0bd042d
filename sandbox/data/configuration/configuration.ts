import { stopPlaces } from '../network/network';
import { getCityZones, getTariffZones } from '../queries/zones';
import { fareProductTypes } from './fareProductTypes';
import { preassignedFareProducts } from './fareProducts';
import { inThreeLanguages } from './inThreeLanguages';
import { createLinks } from './links';
import { sharedMobility } from './sharedMobility';
import { travelSearchFilters } from './travelSearchFilters';
import { userProfiles } from './userProfiles';

/** Lists that the operator's sales system writes, each as one JSON text. */
const createReferenceData = () => ({
  preassignedFareProducts_v2: JSON.stringify(preassignedFareProducts),
  tariffZones: JSON.stringify(getTariffZones()),
  cityZones: JSON.stringify(getCityZones()),
  userProfiles: JSON.stringify(Object.values(userProfiles)),
});

const idOf = (name: string) => stopPlaces.find((stopPlace) => stopPlace.name === name)!.id;

const freeFerry = (from: string, to: string) => ({ from: idOf(from), to: idOf(to), isFree: true });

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
    vatPercent: 12,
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
  mobility: sharedMobility,
  harborConnectionOverrides: {
    overrides: [
      freeFerry('Breineset ferjekai', 'Kvalvika ferjekai'),
      freeFerry('Kvalvika ferjekai', 'Breineset ferjekai'),
    ],
  },
  notificationConfig,
  stopSignalButtonConfig: {
    activationWindowStartMinutesBefore: 60,
    activationWindowEndMinutesBefore: 2,
    modes: [{ mode: 'bus' }, { mode: 'tram' }],
  },
});
