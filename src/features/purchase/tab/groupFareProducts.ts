import { isProductSellableInApp } from '@/core/configuration/referenceData';
import type {
  FareProductGroup,
  FareProductTypeConfig,
  PreassignedFareProduct,
} from '@/core/configuration/types';

/** Kinds of tickets that show together. */
export interface DisplayGroup extends Pick<FareProductGroup, 'transportModes' | 'heading'> {
  fareProducts: FareProductTypeConfig[];
}

/** The kinds of tickets that are for sale, in the operator's groups. Those that are in none come last. */
export function groupFareProducts(
  products: PreassignedFareProduct[],
  fareProductTypeConfigs: FareProductTypeConfig[],
  fareProductGroups: FareProductGroup[],
  customerProfile?: { debug?: boolean },
): DisplayGroup[] {
  const types = products
    .filter((product) => isProductSellableInApp(product, customerProfile))
    .map(({ type }) => type);
  const forSale = fareProductTypeConfigs.filter(({ type }) => types.includes(type));
  const groups = fareProductGroups.map(({ transportModes, heading, ...group }) => ({
    transportModes,
    heading,
    fareProducts: forSale.filter(({ type }) => group.types.includes(type)),
  }));
  const others = forSale.filter(
    (config) => !groups.some(({ fareProducts }) => fareProducts.includes(config)),
  );
  return [...groups, { transportModes: [], fareProducts: others }].filter(
    ({ fareProducts }) => fareProducts.length > 0,
  );
}
