import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { storage } from '@/core/storage/storage';
import { useListRecurringPaymentsQuery } from '@/domain/payment/useListRecurringPaymentsQuery';
import { useGeolocationContext } from '@/features/location/GeolocationContext';

const CONSENT_KEY = '@ORV_scooter_consent';

export const ShmoRequirementEnum = {
  TERMS_AND_CONDITIONS: 'TERMS_AND_CONDITIONS',
  LOCATION: 'LOCATION',
  PAYMENT_CARD: 'PAYMENT_CARD',
} as const;

export interface ShmoRequirement {
  requirementCode: keyof typeof ShmoRequirementEnum;
  isLoading: boolean;
  isBlocking: boolean;
}

/** What somebody needs before they can start a scooter trip, in the order in which they are led through it. */
export function useShmoRequirements() {
  const consent = useScooterConsent();
  const { locationIsAvailable } = useGeolocationContext();
  const { data: cards = [], isLoading: areCardsLoading } = useListRecurringPaymentsQuery();
  const requirements: ShmoRequirement[] = [
    {
      requirementCode: ShmoRequirementEnum.TERMS_AND_CONDITIONS,
      isLoading: consent.isLoading,
      isBlocking: !consent.hasGivenConsent,
    },
    {
      requirementCode: ShmoRequirementEnum.LOCATION,
      isLoading: false,
      isBlocking: !locationIsAvailable,
    },
    {
      requirementCode: ShmoRequirementEnum.PAYMENT_CARD,
      isLoading: areCardsLoading,
      isBlocking: cards.length === 0,
    },
  ];
  const numberOfBlockers = requirements.filter(({ isBlocking }) => isBlocking).length;
  return {
    requirements,
    hasBlockers: numberOfBlockers > 0,
    numberOfBlockers,
    setGivenConsent: consent.setGivenConsent,
    isLoading: requirements.some(({ isLoading }) => isLoading),
  };
}

const scooterConsentOptions = queryOptions({
  queryKey: ['scooterConsent'],
  queryFn: async () => (await storage.get(CONSENT_KEY)) === 'true',
  staleTime: Infinity,
});

/** Given on this phone, whoever uses it. */
function useScooterConsent() {
  const queryClient = useQueryClient();
  const { data: hasGivenConsent = false, isLoading } = useQuery(scooterConsentOptions);
  return {
    hasGivenConsent,
    isLoading,
    setGivenConsent: (isGiven: boolean) => {
      queryClient.setQueryData(scooterConsentOptions.queryKey, isGiven);
      void storage.set(CONSENT_KEY, String(isGiven));
    },
  };
}
