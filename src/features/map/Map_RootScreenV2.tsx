import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { MapDisabledForScreenReader } from './MapDisabledForScreenReader';
import { MapV2 } from './MapV2';
import { mapNavigation } from './mapNavigation';

export function Map_RootScreenV2() {
  const { isScreenReaderEnabled } = useAccessibilityContext();
  if (isScreenReaderEnabled) return <MapDisabledForScreenReader />;
  return <MapV2 includeSnackbar {...mapNavigation} />;
}
