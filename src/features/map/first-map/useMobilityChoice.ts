import { useCallback, useEffect, useState } from 'react';
import type { MapRegion } from '@/core/map/types';
import type { FormFactor } from '@/domain/mobility/enums';
import type { MobilityFilter } from '@/domain/mobility/types';
import { useUserMapFilters } from '@/domain/mobility/useUserMapFilters';
import type { MobilityArea } from './firstMapApi';
import { updateAreaState } from './mobilityArea';

/** Where on the map to look for vehicles, and for whose: those of the given filter, else of the stored one. */
export function useMobilityChoice(initialFilter: MobilityFilter | undefined, leastZoom: number) {
  const { getMapFilter } = useUserMapFilters();
  const [filter, setFilter] = useState(initialFilter ?? {});
  const [area, setArea] = useState<MobilityArea>();

  useEffect(() => {
    let isCurrent = true;
    const read = async () => initialFilter ?? (await getMapFilter()).mobility;
    void read().then((wanted) => isCurrent && setFilter(wanted));
    return () => {
      isCurrent = false;
    };
  }, [initialFilter, getMapFilter]);

  // The map reports its region to each new function.
  const updateRegion = useCallback(
    (region: MapRegion) => setArea(updateAreaState(region, leastZoom)),
    [leastZoom],
  );
  return { filter, area, onFilterChange: setFilter, updateRegion };
}

/** Whether any vehicles of a kind are wanted, and whose: without names, everybody's. */
export function getWantedOperators(filter: MobilityFilter, formFactor: FormFactor) {
  const { showAll = false, operators = [] } = filter[formFactor] ?? {};
  return { isIncluded: showAll || operators.length > 0, operators };
}
