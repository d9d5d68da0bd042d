import type { TravelDetailsMapParams } from '@/domain/transit/serviceJourneyTypes';
import { TravelDetailsMapScreenComponent } from '@/features/trip-details/TravelDetailsMapScreenComponent';
import type { RouteProps } from './RouteProps';

export const TravelDetailsMapRoute = ({ route, navigation }: RouteProps<TravelDetailsMapParams>) => (
  <TravelDetailsMapScreenComponent {...route.params} onPressBack={navigation.goBack} />
);
