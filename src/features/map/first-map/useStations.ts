import { useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { toFeatureCollection, toFeaturePoints } from '@/core/map/mapPositions';
import { usePollableResource } from '@/core/utils/usePollableResource';
import { FormFactor } from '@/domain/mobility/enums';
import type { MobilityFilter } from '@/domain/mobility/types';
import { type StationOnMap, getStations } from './firstMapApi';
import { getWantedOperators, useMobilityChoice } from './useMobilityChoice';

const LEAST_ZOOM = 11;

const toCollections = (bicycles: StationOnMap[] = [], cars: StationOnMap[] = []) => ({
  bicycles: toFeatureCollection(toFeaturePoints(bicycles)),
  cars: toFeatureCollection(toFeaturePoints(cars)),
});
const none = toCollections();

/** The stations of city bikes and shared cars around the place that the first map shows. */
export function useStations(initialFilter?: MobilityFilter) {
  const { isCityBikesInMapEnabled, isCarSharingInMapEnabled } = useFeatureTogglesContext();
  const isEnabled = isCityBikesInMapEnabled || isCarSharingInMapEnabled;
  const isFocused = useIsFocused();
  const { filter, area, ...changes } = useMobilityChoice(initialFilter, LEAST_ZOOM);

  // Another function means another load.
  const fetch = useCallback(
    async (signal: AbortSignal) => {
      if (!isEnabled || !isFocused || !area) return none;
      const wantedBicycles = getWantedOperators(filter, FormFactor.Bicycle);
      const wantedCars = getWantedOperators(filter, FormFactor.Car);
      const { bicycles, cars } = await getStations(
        {
          ...area,
          includeBicycles: wantedBicycles.isIncluded,
          bicycleOperators: wantedBicycles.operators,
          includeCars: wantedCars.isIncluded,
          carOperators: wantedCars.operators,
        },
        { signal },
      );
      return toCollections(bicycles, cars);
    },
    [isEnabled, isFocused, area, filter],
  );
  const [stations, , isLoading] = usePollableResource(fetch, { initialValue: none, disabled: true });
  return isEnabled ? { stations, isLoading, ...changes } : undefined;
}
