import type { BonusProduct, FormFactor } from '@/core/configuration/types';

/** What points buy for one kind of an operator's vehicles. */
export const findRelevantBonusProduct = (
  bonusProducts: BonusProduct[] | undefined,
  operatorId: string,
  formFactor: FormFactor,
) =>
  bonusProducts?.find(
    (product) =>
      product.isActive && product.operatorId === operatorId && product.formFactors.includes(formFactor),
  );
