import type { Language } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import type { VehiclePricingPlan } from './types';

/** Whether one price for each minute or kilometre doesn't tell it all. */
export const hasMultiplePricingPlans = ({ perKmPricing, perMinPricing }: VehiclePricingPlan) =>
  Boolean(perKmPricing && perMinPricing) ||
  (perKmPricing?.length ?? 0) > 1 ||
  (perMinPricing?.length ?? 0) > 1;

const getHighestRate = (segments: { rate: number }[] = []) =>
  segments.length > 0 ? Math.max(...segments.map(({ rate }) => rate)) : undefined;

/** What a ride costs while it lasts, such as "2,50 kr" for each minute. The first ones may be cheaper, or free. */
export function formatPricePerUnit(plan: VehiclePricingPlan, language: Language) {
  const format = (rate: number) => `${formatNumberToString(rate, language)} kr`;
  const perMinute = getHighestRate(plan.perMinPricing);
  if (perMinute !== undefined) return { price: format(perMinute), unit: 'min' as const };
  const perKm = getHighestRate(plan.perKmPricing);
  return perKm === undefined ? undefined : { price: format(perKm), unit: 'km' as const };
}
