import { useQuery } from '@tanstack/react-query';
import { VehicleStatusEnumeration } from '@/core/journey-planner/enums';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { getServiceJourneyVehicles } from '../serviceJourneyApi';

/** Where the vehicles of these journeys are, as long as the traveller can see the screen. */
export function useGetServiceJourneyVehiclesQuery(serviceJourneyIds: string[], enabled = true) {
  const isVisible = useIsFocusedAndActive();
  return useQuery({
    queryKey: ['serviceJourneyVehicles', ...serviceJourneyIds],
    queryFn: ({ signal }) => getServiceJourneyVehicles(serviceJourneyIds, { signal }),
    enabled: enabled && isVisible,
    refetchInterval: 20 * ONE_SECOND_MS,
    initialData: [],
    // There is nothing to follow of a cancelled journey.
    select: (vehicles) =>
      vehicles?.filter(({ vehicleStatus }) => vehicleStatus !== VehicleStatusEnumeration.Cancelled),
  });
}
