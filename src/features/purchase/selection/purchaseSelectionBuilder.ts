import { isValidDateString } from '@/core/utils/dates';
import type { Harbor, PurchaseSelection, SelectedTariffZone } from '../types';
import { type PurchaseSelectionInput, createSelectionForType, isSelectableZone } from './defaultSelection';

/** Changes a selection step by step. A step that the product does not allow changes nothing. */
export interface PurchaseSelectionBuilder {
  fromZone: (zone: SelectedTariffZone) => PurchaseSelectionBuilder;
  toZone: (zone: SelectedTariffZone) => PurchaseSelectionBuilder;
  fromStopPlace: (harbor: Harbor | undefined) => PurchaseSelectionBuilder;
  toStopPlace: (harbor: Harbor | undefined) => PurchaseSelectionBuilder;
  /** Nothing means that the ticket starts when it is bought. */
  date: (date: string | undefined) => PurchaseSelectionBuilder;
  build: () => PurchaseSelection;
}

export const createEmptyBuilder = (input: PurchaseSelectionInput) => ({
  /** Starts from the usual ticket of the type. It throws when there is none for sale. */
  forType: (type: string) => createBuilder(createSelectionForType(input, type)),
});

function createBuilder(selection: PurchaseSelection): PurchaseSelectionBuilder {
  const { preassignedFareProduct, zones, stopPlaces } = selection;
  const change = (changed: Partial<PurchaseSelection>) => createBuilder({ ...selection, ...changed });
  const changeZone = (side: 'from' | 'to') => (zone: SelectedTariffZone) =>
    change(
      zones && isSelectableZone(preassignedFareProduct, zone) ? { zones: { ...zones, [side]: zone } } : {},
    );
  const changeStopPlace = (side: 'from' | 'to') => (harbor: Harbor | undefined) =>
    change(stopPlaces ? { stopPlaces: { ...stopPlaces, [side]: harbor } } : {});
  return {
    fromZone: changeZone('from'),
    toZone: changeZone('to'),
    fromStopPlace: changeStopPlace('from'),
    toStopPlace: changeStopPlace('to'),
    date: (date) => change(!date || isValidDateString(date) ? { travelDate: date || undefined } : {}),
    build: () => selection,
  };
}
