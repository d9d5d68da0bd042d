import { TravelDetailsMapScreenComponent } from '@/features/trip-details/TravelDetailsMapScreenComponent';
import type { TravelDetailsMapParams } from '@/features/trip-details/types';
import type { RouteProps } from './RouteProps';

export const TravelDetailsMapRoute = ({ route, navigation }: RouteProps<TravelDetailsMapParams>) => (
  <TravelDetailsMapScreenComponent {...route.params} onPressBack={navigation.goBack} />
);
