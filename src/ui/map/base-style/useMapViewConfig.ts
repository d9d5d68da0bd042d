import { Platform } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { settings } from '@/platform/settings';
import { useThemeContext } from '@/ui/theme';
import { useMapboxJsonStyle } from './useMapboxJsonStyle';

const HOSTED_STYLE = `mapbox://styles/${settings.mapAccountName}/${settings.hostedMapStyleId}`;
const PUBLIC_DARK_STYLE = 'mapbox://styles/mapbox/dark-v10';

const isAndroid = Platform.OS === 'android';
const placement = {
  compassEnabled: true,
  scaleBarEnabled: false,
  compassPosition: { top: 60, right: isAndroid ? 6 : 10 },
  attributionPosition: isAndroid ? { bottom: 5, left: 120 } : { bottom: 8, left: 95 },
};

interface Options {
  shouldShowVehiclesAndStations?: boolean;
  /** Of what lies over the foot of the map, such as a sheet. */
  coveredHeight?: number;
  /** Lets a map of the first generation follow the dark mode. */
  useDarkModeForV1?: boolean;
}

/** What all maps of the app have in common: their style, and where their compass and sources stand. */
export function useMapViewConfig({
  shouldShowVehiclesAndStations = false,
  coveredHeight = 0,
  useDarkModeForV1 = false,
}: Options = {}) {
  const { isMapV2Enabled } = useFeatureTogglesContext();
  const { themeName } = useThemeContext();
  const { bottom, left } = placement.attributionPosition;
  const common = { ...placement, attributionPosition: { bottom: bottom + coveredHeight, left } };
  const styleJSON = useMapboxJsonStyle(shouldShowVehiclesAndStations);
  if (isMapV2Enabled) return { ...common, styleJSON };
  return {
    ...common,
    styleURL: useDarkModeForV1 && themeName === 'dark' ? PUBLIC_DARK_STYLE : HOSTED_STYLE,
  };
}
