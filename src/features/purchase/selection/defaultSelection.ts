import { isInZone } from '@/core/configuration/isInZone';
import { isProductSellableInApp } from '@/core/configuration/referenceData';
import type {
  FareProductTypeConfig,
  PreassignedFareProduct,
  TariffZone,
  UserProfile,
} from '@/core/configuration/types';
import type { Coordinates } from '@/features/location/types';
import type { PurchaseSelection, SelectedTariffZone } from '../types';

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

/** The usual ticket of a type. It throws when there is none for sale. */
export function createSelectionForType(input: PurchaseSelectionInput, type: string): PurchaseSelection {
  const fareProductTypeConfig = input.fareProductTypeConfigs.find((config) => config.type === type);
  const preassignedFareProduct = getDefaultProduct(input, type);
  if (!fareProductTypeConfig || !preassignedFareProduct)
    throw new Error(`No ticket of type ${type} for sale`);

  const placeSelectionMode = getPlaceSelectionMode(fareProductTypeConfig);
  return {
    fareProductTypeConfig,
    preassignedFareProduct,
    ...(placeSelectionMode === 'zones' && { zones: getDefaultZones(input, preassignedFareProduct) }),
    ...(placeSelectionMode === 'stop-places' && { stopPlaces: {} }),
    userProfilesWithCount: getDefaultUserProfiles(input, preassignedFareProduct),
  };
}

export const isSelectableZone = ({ limitations }: PreassignedFareProduct, { id }: Pick<TariffZone, 'id'>) =>
  !limitations.tariffZoneRefs?.length || limitations.tariffZoneRefs.includes(id);

export const isSelectableProfile = ({ limitations }: PreassignedFareProduct, { id }: UserProfile) =>
  limitations.userProfileRefs.length === 0 || limitations.userProfileRefs.includes(id);

/** What the traveller says of the way: its zones, its harbours or nothing. */
function getPlaceSelectionMode({ configuration }: FareProductTypeConfig) {
  switch (configuration.zoneSelectionMode) {
    case 'none':
      return 'none';
    case 'multiple-stop-harbor':
      return 'stop-places';
    default:
      return 'zones';
  }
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
function getDefaultZones(
  { tariffZones, getCurrentCoordinates }: PurchaseSelectionInput,
  product: PreassignedFareProduct,
) {
  const zones = tariffZones.filter((zone) => isSelectableZone(product, zone));
  const position = getCurrentCoordinates();
  const zoneAround = position && zones.find((zone) => isInZone(position, zone));
  const zone = zoneAround ?? zones.findLast(({ isDefault }) => isDefault) ?? zones[0];
  if (!zone) throw new Error(`No zone for product ${product.id}`);
  const selected: SelectedTariffZone = { ...zone, resultType: zoneAround ? 'geolocation' : 'zone' };
  return { from: selected, to: selected };
}

function getDefaultUserProfiles(
  { userProfiles, defaultUserTypeString }: PurchaseSelectionInput,
  product: PreassignedFareProduct,
) {
  const profiles = userProfiles.filter((profile) => isSelectableProfile(product, profile));
  const profile =
    profiles.findLast(({ userTypeString }) => userTypeString === defaultUserTypeString) ?? profiles[0];
  if (!profile) throw new Error(`No travellers for product ${product.id}`);
  return [{ ...profile, count: 1 }];
}
