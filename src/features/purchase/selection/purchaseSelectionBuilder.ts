import type { PreassignedFareProduct } from '@/core/configuration/types';
import { isValidDateString } from '@/core/utils/dates';
import type { UserProfileWithCount } from '@/domain/ticketing/types';
import type { Harbor } from '@/domain/transit/harbors/types';
import type { PurchaseSelection, SelectedTariffZone } from '../types';
import {
  type PurchaseSelectionInput,
  createSelectionForType,
  getDefaultUserProfiles,
  getDefaultZones,
} from './defaultSelection';
import {
  isSelectableProduct,
  isSelectableProfile,
  isSelectableZone,
  isSingleZoneProduct,
  isValidSelection,
} from './selectionRules';

/** Changes a selection step by step. A step that the product does not allow changes nothing. */
export interface PurchaseSelectionBuilder {
  /** Keeps those travellers and zones that the new product allows. */
  product: (product: PreassignedFareProduct) => PurchaseSelectionBuilder;
  fromZone: (zone: SelectedTariffZone) => PurchaseSelectionBuilder;
  toZone: (zone: SelectedTariffZone) => PurchaseSelectionBuilder;
  fromStopPlace: (harbor: Harbor | undefined) => PurchaseSelectionBuilder;
  toStopPlace: (harbor: Harbor | undefined) => PurchaseSelectionBuilder;
  userProfiles: (userProfiles: UserProfileWithCount[]) => PurchaseSelectionBuilder;
  /** Nothing means that the ticket starts when it is bought. */
  date: (date: string | undefined) => PurchaseSelectionBuilder;
  build: () => PurchaseSelection;
}

export const createEmptyBuilder = (input: PurchaseSelectionInput) => ({
  /** Starts from the usual ticket of the type. It throws when there is none for sale. */
  forType(type: string) {
    const selection = createSelectionForType(input, type);
    if (!selection) throw new Error(`No ticket of type ${type} for sale`);
    return createBuilder(input, selection);
  },
  /** Starts from a selection, or from the usual ticket of its type if it can't be bought any longer. */
  fromSelection(selection: PurchaseSelection) {
    const valid = isValidSelection(input, selection)
      ? selection
      : createSelectionForType(input, selection.fareProductTypeConfig.type);
    return createBuilder(input, valid ?? selection);
  },
});

function createBuilder(input: PurchaseSelectionInput, start: PurchaseSelection): PurchaseSelectionBuilder {
  let selection = start;
  const change = (changed: Partial<PurchaseSelection> | false | undefined) => {
    if (changed) selection = { ...selection, ...changed };
    return builder;
  };

  const changeZone = (side: 'from' | 'to') => (zone: SelectedTariffZone) => {
    const { zones, preassignedFareProduct } = selection;
    if (!zones || !isSelectableZone(preassignedFareProduct, zone)) return builder;
    return change({
      zones: isSingleZoneProduct(selection) ? { from: zone, to: zone } : { ...zones, [side]: zone },
    });
  };
  const changeStopPlace = (side: 'from' | 'to') => (harbor: Harbor | undefined) =>
    change(selection.stopPlaces && { stopPlaces: { ...selection.stopPlaces, [side]: harbor } });

  const builder: PurchaseSelectionBuilder = {
    product(chosen) {
      // Fewer may travel with it when this customer buys it.
      const product = input.preassignedFareProducts.find(({ id }) => id === chosen.id) ?? chosen;
      return change(
        isSelectableProduct(input, selection, product) && applyProductChange(input, selection, product),
      );
    },
    fromZone: changeZone('from'),
    toZone: changeZone('to'),
    fromStopPlace: changeStopPlace('from'),
    toStopPlace: changeStopPlace('to'),
    userProfiles(userProfiles) {
      const travellers = userProfiles.filter(({ count }) => count);
      const areAllowed = travellers.every((profile) =>
        isSelectableProfile(selection.preassignedFareProduct, profile),
      );
      return change(travellers.length > 0 && areAllowed && { userProfilesWithCount: travellers });
    },
    date: (date) => change((!date || isValidDateString(date)) && { travelDate: date || undefined }),
    build: () => selection,
  };
  return builder;
}

function applyProductChange(
  input: PurchaseSelectionInput,
  selection: PurchaseSelection,
  product: PreassignedFareProduct,
): PurchaseSelection {
  const travellers = selection.userProfilesWithCount.filter((profile) =>
    isSelectableProfile(product, profile),
  );
  const changed = { ...selection, preassignedFareProduct: product };
  return {
    ...changed,
    zones: selection.zones && getZonesForProduct(input, changed, selection.zones),
    userProfilesWithCount: travellers.length
      ? travellers
      : (getDefaultUserProfiles(input, product) ?? selection.userProfilesWithCount),
  };
}

function getZonesForProduct(
  input: PurchaseSelectionInput,
  selection: PurchaseSelection,
  { from, to }: NonNullable<PurchaseSelection['zones']>,
) {
  const { preassignedFareProduct: product } = selection;
  if (!isSelectableZone(product, from) || !isSelectableZone(product, to)) {
    return getDefaultZones(input, product) ?? { from, to };
  }
  return isSingleZoneProduct(selection) ? { from, to: from } : { from, to };
}
