import { requireOptionalNativeModule } from 'expo';

interface WidgetUpdaterBridge {
  refreshWidgets(): void;
}

/** Makes the widgets on the home screen read the favourite departures again. */
export const refreshWidgets = () =>
  requireOptionalNativeModule<WidgetUpdaterBridge>('WidgetUpdaterBridge')?.refreshWidgets();
