import type { DeparturesRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { createDepartureDetailsRoute } from '../shared/createDepartureDetailsRoute';
import { createNearbyStopPlacesRoute } from '../shared/createNearbyStopPlacesRoute';
import { createPlaceRoute } from '../shared/createPlaceRoute';
import { TravelAidRoute } from '../shared/TravelAidRoute';
import { TravelDetailsMapRoute } from '../shared/TravelDetailsMapRoute';
import { type TabScreens, TabStack } from '../TabStack';

const screens: TabScreens<DeparturesRouteParams> = {
  Departures_NearbyStopPlacesScreen: createNearbyStopPlacesRoute('Departures', useDeparturesHeader),
  Departures_PlaceScreen: createPlaceRoute('Departures'),
  Departures_DepartureDetailsScreen: createDepartureDetailsRoute('Departures'),
  Departures_TravelDetailsMapScreen: TravelDetailsMapRoute,
  Departures_TravelAidScreen: TravelAidRoute,
};

export const TabNav_DeparturesStack = () => (
  <TabStack screens={screens} initialParams={{ Departures_NearbyStopPlacesScreen: { mode: 'Departure' } }} />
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
