import { createStackNavigator } from '@react-navigation/stack';
import type { DeparturesRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { screenLayout } from '../lazyScreen';
import { screenOptions } from '../screenOptions';
import { createDepartureDetailsRoute } from '../shared/createDepartureDetailsRoute';
import { createNearbyStopPlacesRoute } from '../shared/createNearbyStopPlacesRoute';
import { createPlaceRoute } from '../shared/createPlaceRoute';
import { TravelAidRoute } from '../shared/TravelAidRoute';
import { TravelDetailsMapRoute } from '../shared/TravelDetailsMapRoute';

const Stack = createStackNavigator<DeparturesRouteParams>();

const DepartureDetailsRoute = createDepartureDetailsRoute('Departures');
const PlaceRoute = createPlaceRoute('Departures');
const NearbyStopPlacesRoute = createNearbyStopPlacesRoute('Departures', useDeparturesHeader);

export const TabNav_DeparturesStack = () => (
  <Stack.Navigator
    screenLayout={screenLayout}
    screenOptions={screenOptions('slide-from-right', { headerShown: false })}
  >
    <Stack.Screen
      name="Departures_NearbyStopPlacesScreen"
      component={NearbyStopPlacesRoute}
      initialParams={{ mode: 'Departure' }}
    />
    <Stack.Screen name="Departures_PlaceScreen" component={PlaceRoute} />
    <Stack.Screen name="Departures_DepartureDetailsScreen" component={DepartureDetailsRoute} />
    <Stack.Screen name="Departures_TravelDetailsMapScreen" component={TravelDetailsMapRoute} />
    <Stack.Screen name="Departures_TravelAidScreen" component={TravelAidRoute} />
  </Stack.Navigator>
);

function useDeparturesHeader() {
  const { t } = useTranslation();
  return {
    title: t(DeparturesTexts.header.title),
    rightButton: { type: 'chat' as const },
    leftButton: { type: 'status-disruption' as const },
    globalMessageContext: GlobalMessageContextEnum.appDepartures,
  };
}
