import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { PaymentType } from '@/core/payment/PaymentType';
import { isDefined } from '@/core/utils/isDefined';
import type { StoredDocument } from '@/platform/firebase/documents';
import type { Configuration } from './FirestoreConfigurationContext';
import * as mappers from './mappers';
import type {
  AppTexts,
  CityZone,
  ConfigurableLinks,
  PreassignedFareProduct,
  TariffZone,
  TransportSubmodeType,
  TravelSearchFilters,
  UserProfile,
} from './types';

// A reader that finds nothing to use gives nothing, and its field stays as it was.

type Documents = readonly StoredDocument[];

const getDocument = (documents: Documents, id: string) =>
  documents.find((document) => document.id === id)?.data;

const getField = (documents: Documents, id: string, field: string) => getDocument(documents, id)?.[field];

const isText = (value: unknown) => typeof value === 'string';

/** Each list comes as one JSON text. Its records are taken as they are, but for those without an id. */
function readReferenceData<Item>(documents: Documents, field: string): Item[] | undefined {
  const json = getField(documents, 'referenceData', field);
  if (isDefined(json) && json !== '') {
    try {
      const list: unknown = JSON.parse(String(json));
      if (Array.isArray(list)) return list.filter((item) => isText(item?.id));
    } catch (error) {
      notifyBugsnag(error);
    }
  }
}

export const getPreassignedFareContractsFromSnapshot = (documents: Documents) =>
  readReferenceData<PreassignedFareProduct>(documents, 'preassignedFareProducts_v2');

export const getTariffZonesFromSnapshot = (documents: Documents) =>
  readReferenceData<TariffZone>(documents, 'tariffZones');

export const getCityZonesFromSnapshot = (documents: Documents) =>
  readReferenceData<CityZone>(documents, 'cityZones');

export const getUserProfilesFromSnapshot = (documents: Documents) =>
  readReferenceData<UserProfile>(documents, 'userProfiles');

export function getModesWeSellTicketsForFromSnapshot(documents: Documents) {
  const modes = getField(documents, 'other', 'modesWeSellTicketsFor');
  return Array.isArray(modes) && modes.every(isText) ? (modes as TransportSubmodeType[]) : undefined;
}

export function getVatPercentFromSnapshot(documents: Documents) {
  const vatPercent = getField(documents, 'other', 'vatPercent');
  return (typeof vatPercent === 'number' && vatPercent) || undefined;
}

export function getContactPhoneNumberFromSnapshot(documents: Documents) {
  const phoneNumber = getField(documents, 'other', 'contactPhoneNumber');
  return typeof phoneNumber === 'string' ? phoneNumber : undefined;
}

export function getPaymentTypesFromSnapshot(documents: Documents) {
  const names = getField(documents, 'paymentTypes', 'app');
  if (isDefined(names)) return mapPaymentTypeStringsToEnums(names);
}

/** Reads "vipps" and "VISA". Names that the app doesn't know are left out. */
export function mapPaymentTypeStringsToEnums(names: unknown): PaymentType[] {
  if (!Array.isArray(names)) return [];
  const types: Record<string, unknown> = PaymentType;
  return names
    .filter(isText)
    .map((name) => types[name.charAt(0).toUpperCase() + name.slice(1).toLowerCase()])
    .filter((type) => typeof type === 'number');
}

export function getFareProductTypeConfigsFromSnapshot(documents: Documents) {
  const configs = getField(documents, 'fareProductTypeConfigs', 'fareProductTypeConfigs');
  if (configs !== undefined) return mappers.mapToFareProductTypeConfigs(configs);
}

export function getFareProductGroupsFromSnapshot(documents: Documents) {
  const groups = getField(documents, 'fareProductTypeConfigs', 'fareProductGroups');
  if (groups !== undefined) return mappers.mapToFareProductGroups(groups);
}

export function getTravelSearchFiltersFromSnapshot(documents: Documents): TravelSearchFilters | undefined {
  const filters = getDocument(documents, 'travelSearchFilters');
  const transportModes = mappers.mapToTransportModeFilterOptions(filters?.transportModes);
  return (
    transportModes && {
      transportModes,
      flexibleTransport: mappers.mapToFlexibleTransportOption(filters?.flexibleTransport),
      travelSearchPreferences: mappers.mapToTravelSearchPreferences(filters?.travelSearchPreferences),
    }
  );
}

export function getAppTextsFromSnapshot(documents: Documents): AppTexts | undefined {
  const texts = getDocument(documents, 'appTexts');
  if (!texts) return;
  const discountInfo = mappers.mapLanguageAndTextType(texts.discountInfo);
  if (discountInfo) return { discountInfo };
  notifyBugsnag('App text field "discountInfo" should conform: "LanguageAndTextType"');
}

export function getConfigurableLinksFromSnapshot(documents: Documents): ConfigurableLinks {
  const readLink = (name: keyof ConfigurableLinks) =>
    mappers.mapLanguageAndTextType(getField(documents, 'urls', name));
  return {
    ticketingInfo: readLink('ticketingInfo'),
    termsInfo: readLink('termsInfo'),
    inspectionInfo: readLink('inspectionInfo'),
    refundInfo: readLink('refundInfo'),
    flexTransportInfo: readLink('flexTransportInfo'),
    dataSharingInfo: readLink('dataSharingInfo'),
    appA11yStatement: readLink('appA11yStatement'),
    iosStoreListing: readLink('iosStoreListing'),
    androidStoreListing: readLink('androidStoreListing'),
    externalRealtimeMap: readLink('externalRealtimeMap'),
    tileServerBaseUrl: readLink('tileServerBaseUrl'),
    mapboxSpriteUrl: readLink('mapboxSpriteUrl'),
    mobilityTermsUrl: readLink('mobilityTermsUrl'),
  };
}

export const getMobilityOperatorsFromSnapshot = (documents: Documents) =>
  mappers.mapToMobilityOperators(getField(documents, 'mobility', 'operators'));

export const getScooterFaqsFromSnapshot = (documents: Documents) =>
  mappers.mapToScooterFaqs(getField(documents, 'mobility', 'scooterFaqs'));

export const getScooterConsentLinesFromSnapshot = (documents: Documents) =>
  mappers.mapToScooterConsentLines(getField(documents, 'mobility', 'scooterConsentLines'));

export const getBonusProductsFromSnapshot = (documents: Documents) =>
  mappers.mapToBonusProducts(getField(documents, 'mobility', 'bonusProducts'));

export const getBonusTextsFromSnapshot = (documents: Documents) =>
  mappers.mapToBonusTexts(getField(documents, 'mobility', 'bonusTexts'));

export const getBenefitIdsRequiringValueCodeFromSnapshot = (documents: Documents) =>
  mappers.mapToBenefitIdsRequiringValueCode(getField(documents, 'mobility', 'benefitIdsRequiringValueCode'));

export const getHarborConnectionOverridesFromSnapshot = (documents: Documents) =>
  mappers.mapToHarborConnectionOverride(getField(documents, 'harborConnectionOverrides', 'overrides'));

export const getNotificationConfigFromSnapshot = (documents: Documents) =>
  mappers.mapToNotificationConfig(getDocument(documents, 'notificationConfig'));

export const getStopSignalButtonConfigFromSnapshot = (documents: Documents) =>
  mappers.mapToStopSignalButtonConfig(getDocument(documents, 'stopSignalButtonConfig'));

/** What a snapshot changes. */
export function readSnapshot(documents: Documents): Partial<Configuration> {
  const found: Partial<Configuration> = {
    preassignedFareProducts: getPreassignedFareContractsFromSnapshot(documents),
    tariffZones: getTariffZonesFromSnapshot(documents),
    cityZones: getCityZonesFromSnapshot(documents),
    userProfiles: getUserProfilesFromSnapshot(documents),
    modesWeSellTicketsFor: getModesWeSellTicketsForFromSnapshot(documents),
    paymentTypes: getPaymentTypesFromSnapshot(documents),
    vatPercent: getVatPercentFromSnapshot(documents),
    fareProductTypeConfigs: getFareProductTypeConfigsFromSnapshot(documents),
    fareProductGroups: getFareProductGroupsFromSnapshot(documents),
    travelSearchFilters: getTravelSearchFiltersFromSnapshot(documents),
    appTexts: getAppTextsFromSnapshot(documents),
    mobilityOperators: getMobilityOperatorsFromSnapshot(documents),
    scooterFaqs: getScooterFaqsFromSnapshot(documents),
    scooterConsentLines: getScooterConsentLinesFromSnapshot(documents),
    bonusProducts: getBonusProductsFromSnapshot(documents),
    bonusTexts: getBonusTextsFromSnapshot(documents),
    benefitIdsRequiringValueCode: getBenefitIdsRequiringValueCodeFromSnapshot(documents),
    harborConnectionOverrides: getHarborConnectionOverridesFromSnapshot(documents),
    notificationConfig: getNotificationConfigFromSnapshot(documents),
  };
  return {
    ...Object.fromEntries(Object.entries(found).filter(([, value]) => isDefined(value))),
    contactPhoneNumber: getContactPhoneNumberFromSnapshot(documents),
    configurableLinks: getConfigurableLinksFromSnapshot(documents),
    stopSignalButtonConfig: getStopSignalButtonConfigFromSnapshot(documents),
    firestoreConfigStatus: documents.length > 0 ? 'success' : 'loading',
  };
}
