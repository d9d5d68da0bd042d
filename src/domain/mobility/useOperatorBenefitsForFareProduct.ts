import { useQuery } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import type { MobilityOperator } from '@/core/configuration/types';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { getFareProductBenefits } from './benefitsApi';
import type { GivenBenefit } from './types';
import { useOperators } from './useOperators';

function useFareProductBenefitsQuery(fareProductRef?: string) {
  const { userId, authStatus } = useAuthContext();
  return useQuery({
    queryKey: ['fare-product-benefits', userId, fareProductRef],
    queryFn: ({ signal }) => (fareProductRef ? getFareProductBenefits(fareProductRef, signal) : []),
    enabled: authStatus === 'authenticated',
    staleTime: ONE_HOUR_MS,
    gcTime: ONE_HOUR_MS,
  });
}

/** What operators give to those who travel with a ticket, one benefit each. */
export function useOperatorBenefitsForFareProduct(fareProductRef?: string) {
  const { data, status } = useFareProductBenefitsQuery(fareProductRef);
  const { byId } = useOperators();
  return { status, benefits: data && findGivenBenefits(data, byId) };
}

const findGivenBenefits = (
  entries: Awaited<ReturnType<typeof getFareProductBenefits>>,
  findOperator: (id: string) => MobilityOperator | undefined,
): GivenBenefit[] =>
  entries.flatMap(({ operator, benefitIds }) => {
    const benefit = findOperator(operator)?.benefits.find(({ id }) => benefitIds.includes(id));
    return benefit ? { ...benefit, operatorId: operator } : [];
  });
