import type { PurchaseSelection, SelectedTariffZone } from '../types';
import type { usePurchaseSelectionBuilder } from './usePurchaseSelectionBuilder';

export type Side = 'from' | 'to';

/** The selection with another zone at one end, or at both where the ticket is good in one zone only. */
export function changeZone(
  builder: ReturnType<typeof usePurchaseSelectionBuilder>,
  selection: PurchaseSelection,
  side: Side,
  zone: SelectedTariffZone,
) {
  const changed = builder.fromSelection(selection);
  return (side === 'from' ? changed.fromZone(zone) : changed.toZone(zone)).build();
}
