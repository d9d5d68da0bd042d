import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { listRecentFareContracts } from '@/domain/ticketing/ticketingApi';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import { mapRecentPurchases } from './recentPurchases';

/** What the traveller bought lately, to buy it again. Asked for anew after each purchase. */
export function useRecentFareContracts() {
  const { userId, authStatus } = useAuthContext();
  const { fareContracts } = useTicketingContext();
  const referenceData = useFirestoreConfigurationContext();
  const builder = usePurchaseSelectionBuilder();
  const isFocused = useIsFocused();

  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['recentFareContracts', userId],
    queryFn: listRecentFareContracts,
    // The effects below ask.
    enabled: false,
    retry: false,
  });

  const isSignedIn = authStatus === 'authenticated';
  const lastPurchaseTime = Math.max(0, ...fareContracts.map(({ created }) => +created));
  useEffect(() => {
    if (isSignedIn) void refetch();
  }, [isSignedIn, userId, lastPurchaseTime, refetch]);

  const tryAgain = useEffectEvent(() => {
    if (isError) void refetch();
  });
  useEffect(() => {
    if (isFocused) tryAgain();
  }, [isFocused]);

  return {
    loading: isFetching,
    recentFareContracts: mapRecentPurchases(data ?? [], referenceData, builder),
  };
}
