import { isInZone } from '@/core/configuration/isInZone';
import { isProductSellableInApp } from '@/core/configuration/referenceData';
import type {
  FareProductTypeConfig,
  PreassignedFareProduct,
  TariffZone,
  UserProfile,
} from '@/core/configuration/types';
import type { Coordinates } from '@/core/location/types';
import type { PurchaseSelection, SelectedTariffZone } from '../types';
import { getPlaceSelectionMode, isSelectableProfile, isSelectableZone } from './selectionRules';

/** What is for sale, and to whom. */
export interface PurchaseSelectionInput {
  fareProductTypeConfigs: FareProductTypeConfig[];
  preassignedFareProducts: PreassignedFareProduct[];
  tariffZones: TariffZone[];
  userProfiles: UserProfile[];
  /** Where the traveller is or was last. */
  getCurrentCoordinates: () => Coordinates | undefined;
  /** The category that the traveller usually buys for. */
  defaultUserTypeString?: string;
  customerProfile?: { debug?: boolean };
}

/** The usual ticket of a type; nothing when there is none for sale. */
export function createSelectionForType(
  input: PurchaseSelectionInput,
  type: string,
): PurchaseSelection | undefined {
  const fareProductTypeConfig = input.fareProductTypeConfigs.find((config) => config.type === type);
  const preassignedFareProduct = getDefaultProduct(input, type);
  if (!fareProductTypeConfig || !preassignedFareProduct) return undefined;

  const placeSelectionMode = getPlaceSelectionMode(fareProductTypeConfig);
  const zones = placeSelectionMode === 'zones' ? getDefaultZones(input, preassignedFareProduct) : undefined;
  const userProfilesWithCount = getDefaultUserProfiles(input, preassignedFareProduct);
  if (!userProfilesWithCount || (placeSelectionMode === 'zones' && !zones)) return undefined;

  return {
    fareProductTypeConfig,
    preassignedFareProduct,
    ...(zones && { zones }),
    ...(placeSelectionMode === 'stop-places' && { stopPlaces: {} }),
    userProfilesWithCount,
  };
}

function getDefaultProduct(
  { preassignedFareProducts, customerProfile }: PurchaseSelectionInput,
  type: string,
) {
  const products = preassignedFareProducts.filter(
    (product) => product.type === type && isProductSellableInApp(product, customerProfile),
  );
  return products.findLast(({ isDefault }) => isDefault) ?? products[0];
}

/** The zone around the traveller, for both ends. */
export function getDefaultZones(
  { tariffZones, getCurrentCoordinates }: PurchaseSelectionInput,
  product: PreassignedFareProduct,
) {
  const zones = tariffZones.filter((zone) => isSelectableZone(product, zone));
  const position = getCurrentCoordinates();
  const zoneAround = position && zones.find((zone) => isInZone(position, zone));
  const zone = zoneAround ?? zones.findLast(({ isDefault }) => isDefault) ?? zones[0];
  if (!zone) return undefined;
  const selected: SelectedTariffZone = { ...zone, resultType: zoneAround ? 'geolocation' : 'zone' };
  return { from: selected, to: selected };
}

/** One traveller, of the category that the traveller usually buys for if the product allows it. */
export function getDefaultUserProfiles(
  { userProfiles, defaultUserTypeString }: PurchaseSelectionInput,
  product: PreassignedFareProduct,
) {
  const profiles = userProfiles.filter((profile) => isSelectableProfile(product, profile));
  const profile =
    profiles.findLast(({ userTypeString }) => userTypeString === defaultUserTypeString) ?? profiles[0];
  return profile && [{ ...profile, count: 1 }];
}
