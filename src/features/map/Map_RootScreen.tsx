import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Map } from './Map';
import { MapDisabledForScreenReader } from './MapDisabledForScreenReader';
import { mapNavigation } from './mapNavigation';
import { StatusBarOnFocus } from './StatusBarOnFocus';

export function Map_RootScreen() {
  const { isScreenReaderEnabled } = useAccessibilityContext();
  if (isScreenReaderEnabled) return <MapDisabledForScreenReader />;
  return (
    <>
      <StatusBarOnFocus barStyle="dark-content" backgroundColor="#00000000" />
      <Map includeSnackbar {...mapNavigation} />
    </>
  );
}
