import { useQuery } from '@tanstack/react-query';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { getVehicle } from './mobilityApi';

export const useVehicleQuery = (vehicleId: string) =>
  useQuery({
    queryKey: ['getVehicle', vehicleId],
    queryFn: ({ signal }) => getVehicle(vehicleId, { signal }),
    staleTime: ONE_MINUTE_MS,
    gcTime: ONE_MINUTE_MS,
  });
