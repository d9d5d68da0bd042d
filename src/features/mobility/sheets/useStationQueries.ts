/*
 * Fetches a station by id, with its kind in the query key, so that a bike station and a car
 * station with the same id don't share an answer.
 */
import { useQuery } from '@tanstack/react-query';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { getBikeStation, getCarStation } from '@/domain/mobility/mobilityApi';

/**
 * An answer is reused for a minute, and dropped after a minute without users.
 */
const freshness = { staleTime: ONE_MINUTE_MS, gcTime: ONE_MINUTE_MS };

export const useBikeStationQuery = (stationId: string) =>
  useQuery({
    queryKey: ['getBikeStation', stationId],
    queryFn: ({ signal }) => getBikeStation(stationId, { signal }),
    ...freshness,
  });

export const useCarStationQuery = (stationId: string) =>
  useQuery({
    queryKey: ['getCarStation', stationId],
    queryFn: ({ signal }) => getCarStation(stationId, { signal }),
    ...freshness,
  });
