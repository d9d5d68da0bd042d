import { z } from 'zod';
import { listOfWhatFits, listUnlessNoneFits, orElse, readIfFits, textOf } from '@/core/api/readAnswer';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { type PaymentType, findPaymentType } from '@/core/payment/PaymentType';
import { isDefined } from '@/core/utils/isDefined';
import type { StoredDocument } from '@/platform/firebase/documents';
import { withoutNulls } from '@/platform/withoutNulls';
import { defaultStopSignalButtonConfig } from './defaults';
import type { Configuration } from './FirestoreConfigurationContext';
import {
  AppTexts,
  ConfigurableLinks,
  HarborConnectionOverride,
  NotificationConfig,
  StopSignalButtonConfig,
} from './schemas/appSettings';
import { FareProductGroup, FareProductTypeConfig } from './schemas/fareProductTypes';
import {
  BonusProduct,
  BonusTexts,
  MobilityOperator,
  OperatorBenefitId,
  ScooterConsentLine,
  ScooterFaq,
} from './schemas/mobility';
import { CityZone, PreassignedFareProduct, TariffZone, UserProfile } from './schemas/referenceData';
import { TravelSearchFilters } from './schemas/travelSearch';
import type { TransportSubmodeType } from './types';

type Documents = readonly StoredDocument[];

/** A reader that finds no usable value returns undefined, and its field keeps the value that it had. */
type Readers = {
  [Field in Exclude<keyof Configuration, 'firestoreConfigStatus'>]-?: (
    documents: Documents,
  ) => Configuration[Field] | undefined;
};

const getDocument = (documents: Documents, id: string) =>
  documents.find((document) => document.id === id)?.data;

const readField =
  <Schema extends z.ZodType>(id: string, field: string, schema: Schema) =>
  (documents: Documents) =>
    readIfFits(schema, getDocument(documents, id)?.[field]);

/** Each list of reference data comes as one JSON text. */
const readReferenceData =
  <Item extends z.ZodType>(field: string, item: Item) =>
  (documents: Documents) => {
    const json = getDocument(documents, 'referenceData')?.[field];
    if (!json) return;
    try {
      return readIfFits(listUnlessNoneFits(item), withoutNulls(JSON.parse(String(json))));
    } catch (error) {
      return void notifyBugsnag(error);
    }
  };

/** Where the operator publishes each field of the configuration. */
const readers: Readers = {
  preassignedFareProducts: readReferenceData('preassignedFareProducts_v2', PreassignedFareProduct),
  tariffZones: readReferenceData('tariffZones', TariffZone),
  cityZones: readReferenceData('cityZones', CityZone),
  userProfiles: readReferenceData('userProfiles', UserProfile),
  modesWeSellTicketsFor: readField('other', 'modesWeSellTicketsFor', z.array(textOf<TransportSubmodeType>())),
  // A rate of 0 counts as missing.
  vatPercent: readField(
    'other',
    'vatPercent',
    z.number().transform((vatPercent) => vatPercent || undefined),
  ),
  contactPhoneNumber: readField('other', 'contactPhoneNumber', z.string()),
  paymentTypes: readField('paymentTypes', 'app', z.unknown().transform(mapPaymentTypeStringsToEnums)),
  fareProductTypeConfigs: readField(
    'fareProductTypeConfigs',
    'fareProductTypeConfigs',
    listOfWhatFits(FareProductTypeConfig, 'fare product configurations should be of type "array"'),
  ),
  fareProductGroups: readField(
    'fareProductTypeConfigs',
    'fareProductGroups',
    listOfWhatFits(FareProductGroup, 'fare product groups should be of type "array"'),
  ),
  travelSearchFilters(documents) {
    const filters = getDocument(documents, 'travelSearchFilters');
    if (Array.isArray(filters?.transportModes)) return readIfFits(TravelSearchFilters, filters);
    return void notifyBugsnag('Transport mode filters should be of type "array"');
  },
  appTexts(documents) {
    const texts = getDocument(documents, 'appTexts');
    const { success, data } = AppTexts.safeParse(texts);
    if (success) return data;
    if (texts) notifyBugsnag('App text field "discountInfo" should conform: "LanguageAndTextType"');
    return undefined;
  },
  configurableLinks: (documents) => ConfigurableLinks.parse(getDocument(documents, 'urls') ?? {}),
  mobilityOperators: readField('mobility', 'operators', listOfWhatFits(MobilityOperator)),
  scooterFaqs: readField('mobility', 'scooterFaqs', listOfWhatFits(ScooterFaq)),
  scooterConsentLines: readField('mobility', 'scooterConsentLines', listOfWhatFits(ScooterConsentLine)),
  bonusProducts: readField('mobility', 'bonusProducts', listOfWhatFits(BonusProduct)),
  bonusTexts: readField('mobility', 'bonusTexts', BonusTexts),
  benefitIdsRequiringValueCode: readField(
    'mobility',
    'benefitIdsRequiringValueCode',
    listOfWhatFits(OperatorBenefitId),
  ),
  harborConnectionOverrides: readField(
    'harborConnectionOverrides',
    'overrides',
    listOfWhatFits(HarborConnectionOverride),
  ),
  notificationConfig: (documents) =>
    readIfFits(NotificationConfig, getDocument(documents, 'notificationConfig')),
  stopSignalButtonConfig: (documents) =>
    orElse(StopSignalButtonConfig, defaultStopSignalButtonConfig).parse(
      getDocument(documents, 'stopSignalButtonConfig') ?? {},
    ),
};

/** Names that the app doesn't know are left out. */
function mapPaymentTypeStringsToEnums(names: unknown): PaymentType[] {
  if (!Array.isArray(names)) return [];
  return names
    .filter((name) => typeof name === 'string')
    .map(findPaymentType)
    .filter(isDefined);
}

/** What a snapshot changes. */
export function readSnapshot(documents: Documents): Partial<Configuration> {
  const found = Object.entries(readers).map(([field, read]) => [field, read(documents)]);
  return {
    // The only field that becomes empty when the operator removes its value.
    contactPhoneNumber: undefined,
    ...Object.fromEntries(found.filter(([, value]) => value !== undefined)),
    firestoreConfigStatus: documents.length > 0 ? 'success' : 'loading',
  };
}
