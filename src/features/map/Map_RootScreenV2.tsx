import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { MapDisabledForScreenReader } from './MapDisabledForScreenReader';
import { mapNavigation } from './mapNavigation';
import { MapV2 } from './MapV2';

export function Map_RootScreenV2() {
  const { isScreenReaderEnabled } = useAccessibilityContext();
  if (isScreenReaderEnabled) return <MapDisabledForScreenReader />;
  return <MapV2 includeSnackbar {...mapNavigation} />;
}
