import { isProductSellableInApp } from '@/core/configuration/referenceData';
import type { ZoneSelectionMode } from '@/core/configuration/schemas/fareProductTypes';
import type {
  FareProductTypeConfig,
  PreassignedFareProduct,
  TariffZone,
  TravellerSelectionMode,
  UserProfile,
} from '@/core/configuration/types';
import { isValidDateString } from '@/core/utils/dates';
import type { PurchaseSelection } from '../types';

type Customer = { customerProfile?: { debug?: boolean } };
type Product = Pick<PreassignedFareProduct, 'limitations'>;

// Reference data comes unchecked: a limitation that is missing limits nothing.
const allows = (ids: string[] | undefined, id: string) => !ids?.length || ids.includes(id);

export const isSelectableZone = ({ limitations }: Product, { id }: Pick<TariffZone, 'id'>) =>
  allows(limitations.tariffZoneRefs, id);

export const isSelectableProfile = ({ limitations }: Product, { id }: Pick<UserProfile, 'id'>) =>
  allows(limitations.userProfileRefs, id);

/** Products that share an alias are one to the traveller. */
export const getProductKey = ({ productAliasId, id }: PreassignedFareProduct) => productAliasId ?? id;

export const findProductForAll = (
  products: PreassignedFareProduct[],
  travellers: Pick<UserProfile, 'id'>[],
) => products.find((product) => travellers.every((profile) => isSelectableProfile(product, profile)));

export const isSelectableProduct = (
  { customerProfile }: Customer,
  { fareProductTypeConfig }: Pick<PurchaseSelection, 'fareProductTypeConfig'>,
  product: PreassignedFareProduct,
) => product.type === fareProductTypeConfig.type && isProductSellableInApp(product, customerProfile);

/** Whether all of it can still be bought together. */
export function isValidSelection(customer: Customer, selection: PurchaseSelection) {
  const { preassignedFareProduct: product, userProfilesWithCount, zones, travelDate } = selection;
  return (
    isSelectableProduct(customer, selection, product) &&
    userProfilesWithCount.every((profile) => isSelectableProfile(product, profile)) &&
    (!zones || (isSelectableZone(product, zones.from) && isSelectableZone(product, zones.to))) &&
    (!travelDate || isValidDateString(travelDate))
  );
}

const placeSelectionModes = {
  none: 'none',
  single: 'zones',
  'single-stop': 'zones',
  'single-zone': 'zones',
  multiple: 'zones',
  'multiple-stop': 'zones',
  'multiple-zone': 'zones',
  'multiple-stop-harbor': 'stop-places',
} as const satisfies Record<ZoneSelectionMode, string>;

/** What the traveller says of the way: its zones, its harbours or nothing. */
export const getPlaceSelectionMode = ({ configuration }: Pick<FareProductTypeConfig, 'configuration'>) =>
  placeSelectionModes[configuration.zoneSelectionMode];

/** Whether the ticket is good in one zone only, so that both ends of the way lie in it. */
export const isSingleZoneProduct = ({
  fareProductTypeConfig,
  preassignedFareProduct,
}: Pick<PurchaseSelection, 'fareProductTypeConfig' | 'preassignedFareProduct'>) =>
  [preassignedFareProduct.zoneSelectionMode, fareProductTypeConfig.configuration.zoneSelectionMode].some(
    (mode) => mode?.includes('single'),
  );

/** Whether there is a choice of travellers. */
export const isUserProfileSelectable = (
  mode: TravellerSelectionMode,
  selectableUserProfiles: readonly UserProfile[],
) => mode === 'multiple' || (mode === 'single' && selectableUserProfiles.length > 1);
