import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import type { MapRouteParams } from '@/core/navigation/routeParams';
import { FirstMap_RootScreen } from '@/features/map/first-map/FirstMap_RootScreen';
import { Map_RootScreen } from '@/features/map/Map_RootScreen';
import { createDepartureDetailsRoute } from '../shared/createDepartureDetailsRoute';
import { createPlaceRoute } from '../shared/createPlaceRoute';
import { TravelAidRoute } from '../shared/TravelAidRoute';
import { TravelDetailsMapRoute } from '../shared/TravelDetailsMapRoute';
import { type TabScreens, TabStack } from '../TabStack';

const screens: TabScreens<MapRouteParams> = {
  Map_RootScreen: Map_Root,
  Map_PlaceScreen: createPlaceRoute('Map'),
  Map_DepartureDetailsScreen: createDepartureDetailsRoute('Map'),
  Map_TravelDetailsMapScreen: TravelDetailsMapRoute,
  Map_TravelAidScreen: TravelAidRoute,
};

export const TabNav_MapStack = () => <TabStack screens={screens} />;

function Map_Root() {
  const { isMapV2Enabled } = useFeatureTogglesContext();
  return isMapV2Enabled ? <Map_RootScreen /> : <FirstMap_RootScreen />;
}
