import type { PurchaseSelection } from '../types';

/** What a section of the overview shows and changes. */
export interface SelectionProps {
  selection: PurchaseSelection;
  setSelection: (selection: PurchaseSelection) => void;
}
