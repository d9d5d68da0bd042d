import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import type { Location } from '@/core/location/types';
import { openRoute } from '@/core/navigation/openRoute';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { useLocationSearchValue } from '@/features/location/useLocationSearchValue';
import { translateLocation } from '@/features/place-search/translateLocation';
import { useUpdatedLocation } from '@/features/place-search/useUpdatedLocation';

type Navigation = StackNavigationProp<DashboardRouteParams, 'Dashboard_RootScreen'>;

/** Where the traveller wants to go. Once both places are known they go to the trip search, and this starts anew. */
export function useDashboardPlaces() {
  const { setParams } = useNavigation<Navigation>();
  const { location: position, requestLocationPermission } = useGeolocationContext();
  const fromValue = useLocationSearchValue('fromLocation');
  const toValue = useLocationSearchValue('toLocation');
  const { from, to } = useUpdatedLocation(fromValue, toValue);

  function setCurrentLocationAsFrom() {
    logToBugsnag('set_current_location_as_from', { component: 'Dashboard' });
    setParams({ fromLocation: position ?? undefined });
  }

  useDoOnceWhen(() => {
    if (!from) setCurrentLocationAsFrom();
  }, !!position);

  const handOver = useEffectEvent(() => {
    if (!from || !to) return;
    setCurrentLocationAsFrom();
    setParams({ toLocation: undefined });
    openRoute('Dashboard_TripSearchScreen', { fromLocation: from, toLocation: to, searchTime: undefined });
  });
  const isInFront = useIsFocused();
  useEffect(() => {
    // The position may become known while the traveller is on another tab.
    if (isInFront) handOver();
  }, [from, to, isInFront]);

  return {
    from,
    to,
    isUpdatingPosition: useIsUpdatingPosition(),

    async setCurrentLocationOrRequest() {
      if (position || (await requestLocationPermission()) === 'granted') setCurrentLocationAsFrom();
    },

    swap() {
      const [newFrom, newTo] = [translateLocation(to), translateLocation(from)];
      logToBugsnag('swap', { component: 'Dashboard', newFrom, newTo });
      setParams({ fromLocation: to, toLocation: from });
    },

    /** Takes the place as the destination, if it is known where the journey starts. */
    fillNextAvailableLocation: (place: Location) =>
      setParams(from ? { toLocation: place } : { fromLocation: place }),
  };
}

/** From when a position can be had until there is one, even if it can't be had for a while in between. */
function useIsUpdatingPosition() {
  const { location, locationIsAvailable } = useGeolocationContext();
  const [isUpdating, setIsUpdating] = useState(false);
  if (locationIsAvailable && isUpdating === !!location) setIsUpdating(!location);
  return isUpdating;
}
