import { useTranslation } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { ScooterTexts } from '@/domain/mobility/MobilityTexts';
import { hasMultiplePricingPlans } from '@/domain/mobility/prices';
import type { GivenBenefit, VehiclePricingPlan } from '@/domain/mobility/types';
import { useIsEligibleForBenefit } from '@/domain/mobility/useIsEligibleForBenefit';
import { MobilityStat } from '../operators/MobilityStats';

interface Props {
  /** The name of the operator, whose app tells what can't be told here. */
  operator: string;
  plan: VehiclePricingPlan;
  benefit?: GivenBenefit;
}

/** What a ride costs, with the price of unlocking struck through for those who needn't pay it. */
export function PricingPlan({ operator, plan, benefit }: Props) {
  const { t, language } = useTranslation();
  const { isUserEligibleForBenefit } = useIsEligibleForBenefit(benefit);
  const [perMinute] = plan.perMinPricing ?? [];
  const [perKm] = plan.perKmPricing ?? [];
  const segment = perMinute ?? perKm;
  if (!segment || hasMultiplePricingPlans(plan)) {
    return <MobilityStat primaryStat={t(ScooterTexts.seeAppForPrices(operator))} />;
  }
  const isUnlockFree = plan.price > 0 && isUserEligibleForBenefit && benefit?.id === 'free-unlock';
  return (
    <MobilityStat
      primaryStat={`${formatNumberToString(segment.rate, language)} kr per ${perMinute ? 'min' : 'km'}`}
      secondaryStat={t(ScooterTexts.pricingPlan.price(plan.price, language))}
      secondaryStatStyle={isUnlockFree && { textDecorationLine: 'line-through' }}
    />
  );
}
