import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { useLocationSearchValue } from '@/features/location/useLocationSearchValue';
import { translateLocation } from '@/features/place-search/translateLocation';
import { useUpdatedLocation } from '@/features/place-search/useUpdatedLocation';

type Navigation = StackNavigationProp<DashboardRouteParams, 'Dashboard_TripSearchScreen'>;

/** The places that the screen's parameters stand for. Without a start, a journey begins where the traveller is. */
export function useTripSearchPlaces() {
  const { setParams } = useNavigation<Navigation>();
  const { logEvent } = useAnalyticsContext();
  const { location, requestLocationPermission } = useGeolocationContext();
  const position = location ?? undefined;
  const fromValue = useLocationSearchValue('fromLocation');
  const toValue = useLocationSearchValue('toLocation');
  const { from, to } = useUpdatedLocation(fromValue ?? (toValue && position), toValue);

  /** Brings the places that stand for the traveller's position up to date. */
  function refreshPosition() {
    // An equal position must not start a search anew, nor must each step that the traveller takes.
    const isMoved = (value: typeof fromValue) =>
      value?.resultType !== 'geolocation' || value.id !== position?.id;
    if (from?.resultType === 'geolocation' && isMoved(fromValue)) setParams({ fromLocation: position });
    if (to?.resultType === 'geolocation' && isMoved(toValue)) setParams({ toLocation: position });
  }
  const followPosition = useEffectEvent(refreshPosition);
  useEffect(() => followPosition(), [from, to]);

  function setCurrentLocationAsFrom() {
    logToBugsnag('set_current_location_as_from', { component: 'TripSearch' });
    setParams({ fromLocation: position, toLocation: to });
  }

  return {
    from,
    to,
    refreshPosition,

    async setCurrentLocationOrRequest() {
      if (position || (await requestLocationPermission()) === 'granted') setCurrentLocationAsFrom();
    },

    swap() {
      const [newFrom, newTo] = [translateLocation(to), translateLocation(from)];
      logToBugsnag('swap', { component: 'TripSearch', newFrom, newTo });
      logEvent('Trip search', 'Locations to/from swapped');
      setParams({ fromLocation: to, toLocation: from });
    },
  };
}
