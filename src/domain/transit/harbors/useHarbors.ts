/*
 * Runs useHarborsQuery twice, once without a start and once from fromHarborId, then lets
 * mergeConnections combine both lists with the configured overrides. With no start the full list
 * goes out as it is.
 */
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { ProductTypeTransportModes } from '@/core/configuration/types';
import { mergeConnections } from './harborConnections';
import { useHarborsQuery } from './useHarborsQuery';

/** The harbours that boat tickets are sold for: all of them, or those that one gets to from a harbour. */
export function useHarbors(fromHarborId?: string, transportModes?: ProductTypeTransportModes[]) {
  const { harborConnectionOverrides } = useFirestoreConfigurationContext();
  const allHarbors = useHarborsQuery(undefined, transportModes);
  const connections = useHarborsQuery(fromHarborId, transportModes);
  const { data: harbors = [] } = allHarbors;
  return {
    data: fromHarborId
      ? mergeConnections(fromHarborId, connections.data ?? [], harbors, harborConnectionOverrides)
      : harbors,
    isLoading: allHarbors.isLoading || connections.isLoading,
    isSuccess: connections.isSuccess,
    isError: allHarbors.isError || connections.isError,
    error: connections.error,
    // While fromHarborId is undefined, both hooks have the same query key and share one cached
    // result, so a single refetch renews both.
    refetch: () => Promise.all([connections.refetch(), fromHarborId && allHarbors.refetch()]),
  };
}
