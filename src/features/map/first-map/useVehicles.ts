import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { toFeatureCollection, toFeaturePoints } from '@/core/map/mapPositions';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { usePollableResource } from '@/core/utils/usePollableResource';
import { FormFactor } from '@/domain/mobility/enums';
import type { MobilityFilter } from '@/domain/mobility/types';
import { type VehicleOnMap, getVehicles } from './firstMapApi';
import { getWantedOperators, useMobilityChoice } from './useMobilityChoice';

const LEAST_ZOOM = 13.5;

const toCollection = (vehicles: VehicleOnMap[] = []) => toFeatureCollection(toFeaturePoints(vehicles));
const none = { scooters: toCollection(), bicycles: toCollection() };

/** The scooters and bicycles around the place that the first map shows, asked for again and again. */
export function useVehicles(initialFilter?: MobilityFilter) {
  const { isVehiclesInMapEnabled } = useFeatureTogglesContext();
  const { vehicles_poll_interval } = useRemoteConfigContext();
  const isFocused = useIsFocused();
  const { filter, area, ...changes } = useMobilityChoice(initialFilter, LEAST_ZOOM);

  // Another function means another load.
  const fetch = useCallback(
    async (signal: AbortSignal) => {
      if (!isVehiclesInMapEnabled || !area) return none;
      const wantedScooters = getWantedOperators(filter, FormFactor.Scooter);
      const wantedBicycles = getWantedOperators(filter, FormFactor.Bicycle);
      const { scooters, bicycles } = await getVehicles(
        {
          ...area,
          includeScooters: wantedScooters.isIncluded,
          scooterOperators: wantedScooters.operators,
          includeBicycles: wantedBicycles.isIncluded,
          bicycleOperators: wantedBicycles.operators,
        },
        { signal },
      );
      return { scooters: toCollection(scooters), bicycles: toCollection(bicycles) };
    },
    [isVehiclesInMapEnabled, area, filter],
  );
  const [vehicles, reload, isLoading] = usePollableResource(fetch, {
    initialValue: none,
    disabled: !isFocused,
    pollingTimeInSeconds: Math.round(vehicles_poll_interval / 1000),
  });

  const reloadLatest = useEffectEvent(reload);
  useEffect(() => {
    if (isFocused) void reloadLatest();
  }, [isFocused]);

  return isVehiclesInMapEnabled ? { vehicles, isLoading, ...changes } : undefined;
}
