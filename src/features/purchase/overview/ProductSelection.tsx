import { ProductSelectionByAlias } from './ProductSelectionByAlias';
import { ProductSelectionByProducts } from './ProductSelectionByProducts';
import type { SelectionProps } from './SelectionProps';

/** The choice among the products of a type, where it has one. */
export function ProductSelection(props: SelectionProps) {
  switch (props.selection.fareProductTypeConfig.configuration.productSelectionMode) {
    case 'product':
      return <ProductSelectionByProducts {...props} />;
    case 'productAlias':
    case 'duration':
      return <ProductSelectionByAlias {...props} />;
    case 'none':
      return null;
  }
}
