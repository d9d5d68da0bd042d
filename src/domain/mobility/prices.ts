import type { Language } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { isShmoPricingPlan, type ShmoPricingPlan } from './shmoSchemas';
import type { VehiclePricingPlan } from './types';

/** Whether one price for each minute or kilometre doesn't tell it all. */
export const hasMultiplePricingPlans = ({ perKmPricing, perMinPricing }: VehiclePricingPlan) =>
  Boolean(perKmPricing && perMinPricing) ||
  (perKmPricing?.length ?? 0) > 1 ||
  (perMinPricing?.length ?? 0) > 1;

/** What a ride costs while it lasts, such as "2,50 kr" for each minute. */
export function formatPricePerUnit(plan: VehiclePricingPlan | ShmoPricingPlan, language: Language) {
  const format = (rate: number) => `${formatNumberToString(rate, language)} kr`;
  const [perMinute] = plan.perMinPricing ?? [];
  if (perMinute) return { price: format(perMinute.rate), unit: 'min' as const };
  const [perKm] = isShmoPricingPlan(plan) ? [] : ((plan as VehiclePricingPlan).perKmPricing ?? []);
  return perKm && { price: format(perKm.rate), unit: 'km' as const };
}
