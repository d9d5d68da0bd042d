/*
 * Connects the first map to its route: the filter in the route's parameters starts both loaders,
 * and their results go to the map, or a replacement is shown to users of a screen reader.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { MapRouteParams } from '@/core/navigation/routeParams';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { MapDisabledForScreenReader } from '../MapDisabledForScreenReader';
import { mapNavigation } from '../mapNavigation';
import { FirstMap } from './FirstMap';
import { StatusBarOnFocus } from './StatusBarOnFocus';
import { useStations } from './useStations';
import { useVehicles } from './useVehicles';

export function FirstMap_RootScreen() {
  const { params } = useRoute<RouteProp<MapRouteParams, 'Map_RootScreen'>>();
  const initialFilter = params?.initialFilters?.mobility;
  const vehicles = useVehicles(initialFilter);
  const stations = useStations(initialFilter);
  // This check comes after the loaders because hooks must run in the same order at each render,
  // even when no map is drawn.
  const { isScreenReaderEnabled } = useAccessibilityContext();
  if (isScreenReaderEnabled) return <MapDisabledForScreenReader />;
  return (
    <>
      <StatusBarOnFocus barStyle="dark-content" backgroundColor="#00000000" />
      <FirstMap includeSnackbar vehicles={vehicles} stations={stations} {...mapNavigation} />
    </>
  );
}
