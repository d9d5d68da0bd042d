import { useQuery } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { getFareProducts } from '@/domain/ticketing/ticketingApi';

/** What is sold to this customer: what is for everybody, until the operator has answered. */
export function useGetFareProductsQuery() {
  const { userId, authStatus } = useAuthContext();
  const { preassignedFareProducts } = useFirestoreConfigurationContext();
  const { data = preassignedFareProducts } = useQuery({
    queryKey: ['getProducts', userId],
    queryFn: getFareProducts,
    enabled: authStatus === 'authenticated',
    staleTime: ONE_HOUR_MS,
    gcTime: ONE_HOUR_MS,
  });
  return { data };
}
