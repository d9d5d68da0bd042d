import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Map } from './Map';
import { MapDisabledForScreenReader } from './MapDisabledForScreenReader';
import { mapNavigation } from './mapNavigation';

export function Map_RootScreen() {
  const { isScreenReaderEnabled } = useAccessibilityContext();
  if (isScreenReaderEnabled) return <MapDisabledForScreenReader />;
  return <Map includeSnackbar {...mapNavigation} />;
}
