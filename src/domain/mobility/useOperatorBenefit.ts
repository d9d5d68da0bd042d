import type { GivenBenefit } from './types';
import { useOperators } from './useOperators';

/** What an operator gives to travellers with certain tickets. */
export function useOperatorBenefit(operatorId?: string): { operatorBenefit?: GivenBenefit } {
  const [benefit] = useOperators().byId(operatorId ?? '')?.benefits ?? [];
  return { operatorBenefit: benefit && operatorId ? { ...benefit, operatorId } : undefined };
}
