import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage, useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { onlyUniquesBasedOnField } from '@/core/utils/onlyUniques';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { findProductForAll, getProductKey, isSelectableProduct } from '../selection/selectionRules';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import type { SelectionProps } from './SelectionProps';

/** The products to choose among. Each choice counts as a new one, also that of the selected product. */
export function useProductChoice({ selection, setSelection }: SelectionProps) {
  const { t, language } = useTranslation();
  const { preassignedFareProducts } = useFirestoreConfigurationContext();
  const { customerProfile } = useTicketingContext();
  const builder = usePurchaseSelectionBuilder();
  const title = useTextForLanguage(selection.fareProductTypeConfig.configuration.productSelectionTitle);
  const products = preassignedFareProducts.filter((product) =>
    isSelectableProduct({ customerProfile }, selection, product),
  );

  return {
    title: title || t(PurchaseOverviewTexts.productSelection.title),
    products: products.filter(onlyUniquesBasedOnField<PreassignedFareProduct>('productAliasId', true)),
    getName: (product: PreassignedFareProduct) =>
      getTextForLanguage(product.productAlias, language) || getReferenceDataName(product, language),
    choose(product: PreassignedFareProduct) {
      const group = [selection.preassignedFareProduct, ...products].filter(
        (other) => getProductKey(other) === getProductKey(product),
      );
      const chosen = findProductForAll(group, selection.userProfilesWithCount) ?? product;
      setSelection(builder.fromSelection(selection).product(chosen).build());
    },
  };
}
