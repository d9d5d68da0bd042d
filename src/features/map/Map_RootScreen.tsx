import { type RouteProp, useRoute } from '@react-navigation/native';
import type { MapRouteParams } from '@/core/navigation/routeParams';
import { useStations } from '@/features/mobility/map-layers/useStations';
import { useVehicles } from '@/features/mobility/map-layers/useVehicles';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Map } from './Map';
import { MapDisabledForScreenReader } from './MapDisabledForScreenReader';
import { mapNavigation } from './mapNavigation';
import { StatusBarOnFocus } from './StatusBarOnFocus';

export function Map_RootScreen() {
  const { params } = useRoute<RouteProp<MapRouteParams, 'Map_RootScreen'>>();
  const initialFilter = params?.initialFilters?.mobility;
  const vehicles = useVehicles(initialFilter);
  const stations = useStations(initialFilter);
  const { isScreenReaderEnabled } = useAccessibilityContext();
  if (isScreenReaderEnabled) return <MapDisabledForScreenReader />;
  return (
    <>
      <StatusBarOnFocus barStyle="dark-content" backgroundColor="#00000000" />
      <Map includeSnackbar vehicles={vehicles} stations={stations} {...mapNavigation} />
    </>
  );
}
