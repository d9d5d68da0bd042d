import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage, useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { onlyUniquesBasedOnField } from '@/core/utils/onlyUniques';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { isSelectableProduct } from '../selection/selectionRules';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import type { SelectionProps } from './SelectionProps';

/** Products that share an alias are one to the traveller. */
export const getProductKey = ({ productAliasId, id }: PreassignedFareProduct) => productAliasId ?? id;

/** The products to choose among. Each choice counts as a new one, also that of the selected product. */
export function useProductChoice({ selection, setSelection }: SelectionProps) {
  const { t, language } = useTranslation();
  const { preassignedFareProducts } = useFirestoreConfigurationContext();
  const { customerProfile } = useTicketingContext();
  const builder = usePurchaseSelectionBuilder();
  const title = useTextForLanguage(selection.fareProductTypeConfig.configuration.productSelectionTitle);
  return {
    title: title || t(PurchaseOverviewTexts.productSelection.title),
    products: preassignedFareProducts
      .filter((product) => isSelectableProduct({ customerProfile }, selection, product))
      .filter(onlyUniquesBasedOnField<PreassignedFareProduct>('productAliasId', true)),
    getName: (product: PreassignedFareProduct) =>
      getTextForLanguage(product.productAlias, language) || getReferenceDataName(product, language),
    choose: (product: PreassignedFareProduct) =>
      setSelection(builder.fromSelection(selection).product(product).build()),
  };
}
