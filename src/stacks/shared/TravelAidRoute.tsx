import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { TravelAidScreenComponent } from '@/features/travel-aid/TravelAidScreenComponent';
import type { RouteProps } from './RouteProps';

export const TravelAidRoute = ({
  route,
  navigation,
}: RouteProps<DashboardRouteParams['Dashboard_TravelAidScreen']>) => (
  <TravelAidScreenComponent {...route.params} goBack={navigation.goBack} />
);
