import type { PurchaseSelection } from '../types';
import { HarborSelection } from './HarborSelection';
import { ZonesSelection } from './ZonesSelection';

export interface FromToSelectionProps {
  selection: PurchaseSelection;
  /** Gets the selection that the traveller is to complete. */
  onSelect: (selection: PurchaseSelection) => void;
  /** Where the screen reader goes on. */
  focusElement?: 'zones' | 'fromHarbor' | 'toHarbor';
}

/** Where the ticket is good, if that is for the traveller to say. */
export function FromToSelection(props: FromToSelectionProps) {
  const { zones, stopPlaces } = props.selection;
  if (stopPlaces) return <HarborSelection {...props} stopPlaces={stopPlaces} />;
  return zones ? <ZonesSelection {...props} zones={zones} /> : null;
}
