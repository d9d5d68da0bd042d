import { useQuery } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { useIsTravellerAwaited } from '@/domain/profile/useIsTravellerAwaited';
import { getBenefitsForUser } from './benefitsApi';
import type { GivenBenefit } from './types';

function useUserBenefitsQuery(isEnabled: boolean) {
  const { userId, authStatus } = useAuthContext();
  const { data, isLoading, isError } = useQuery({
    queryKey: ['mobilityUserBenefits', userId],
    queryFn: ({ signal }) => getBenefitsForUser(signal),
    enabled: isEnabled && authStatus === 'authenticated',
    staleTime: ONE_MINUTE_MS,
    gcTime: ONE_MINUTE_MS,
  });
  // Who goes on before the operator knows them pays for what their ticket gives for free.
  const isTravellerAwaited = useIsTravellerAwaited() && isEnabled;
  return { data, isLoading: isLoading || isTravellerAwaited, isError };
}

/** Whether the traveller has the benefit now, and how it is used. */
export function useIsEligibleForBenefit(benefit?: GivenBenefit) {
  const { benefitIdsRequiringValueCode } = useFirestoreConfigurationContext();
  const { data = [], isLoading, isError } = useUserBenefitsQuery(benefit !== undefined);
  return {
    isLoading,
    isError,
    isUserEligibleForBenefit:
      benefit !== undefined &&
      data.some(
        ({ operator, benefitIds }) => operator === benefit.operatorId && benefitIds.includes(benefit.id),
      ),
    benefitRequiresValueCodeToUnlock:
      benefit !== undefined && benefitIdsRequiringValueCode.includes(benefit.id),
  };
}
