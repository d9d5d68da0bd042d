import { createStackNavigator } from '@react-navigation/stack';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import type { MapRouteParams } from '@/core/navigation/routeParams';
import { Map_RootScreen } from '@/features/map/Map_RootScreen';
import { Map_RootScreenV2 } from '@/features/map/Map_RootScreenV2';
import { screenLayout } from '../lazyScreen';
import { screenOptions } from '../screenOptions';
import { createDepartureDetailsRoute } from '../shared/createDepartureDetailsRoute';
import { createPlaceRoute } from '../shared/createPlaceRoute';
import { TravelAidRoute } from '../shared/TravelAidRoute';
import { TravelDetailsMapRoute } from '../shared/TravelDetailsMapRoute';

const Stack = createStackNavigator<MapRouteParams>();

const DepartureDetailsRoute = createDepartureDetailsRoute('Map');
const PlaceRoute = createPlaceRoute('Map');

export function TabNav_MapStack() {
  const { isMapV2Enabled } = useFeatureTogglesContext();
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={screenOptions('slide-from-right', { headerShown: false })}
    >
      <Stack.Screen name="Map_RootScreen" component={isMapV2Enabled ? Map_RootScreenV2 : Map_RootScreen} />
      <Stack.Screen name="Map_PlaceScreen" component={PlaceRoute} />
      <Stack.Screen name="Map_DepartureDetailsScreen" component={DepartureDetailsRoute} />
      <Stack.Screen name="Map_TravelDetailsMapScreen" component={TravelDetailsMapRoute} />
      <Stack.Screen name="Map_TravelAidScreen" component={TravelAidRoute} />
    </Stack.Navigator>
  );
}
