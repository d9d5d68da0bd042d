import type { StackScreenProps } from '@react-navigation/stack';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { openRoute } from '@/core/navigation/openRoute';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { useStartPurchase } from '@/features/purchase/selection/useStartPurchase';
import { TripDetailsScreenComponent } from './TripDetailsScreenComponent';

type Props = StackScreenProps<DashboardRouteParams, 'Dashboard_TripDetailsScreen'>;

export function Dashboard_TripDetailsScreen({ route, navigation }: Props) {
  const analytics = useAnalyticsContext();
  const startPurchase = useStartPurchase();
  const log = (action: string, properties?: Parameters<typeof analytics.logEvent>[2]) =>
    analytics.logEvent('Trip details', action, properties);
  return (
    <TripDetailsScreenComponent
      tripPattern={route.params.tripPattern}
      onPressDetailsMap={(params) => {
        const { vehicleWithPosition, fromPlace, toPlace } = params;
        if (vehicleWithPosition) log('See live bus clicked', { fromPlace, toPlace });
        else log('Map clicked');
        openRoute('Dashboard_TravelDetailsMapScreen', params);
      }}
      onPressBuyTicket={(selection) => {
        log('Buy ticket clicked');
        startPurchase(selection, 'TravelSearch');
      }}
      onPressQuay={(place, selectedQuayId) => {
        log('Stop place clicked');
        navigation.push('Dashboard_PlaceScreen', { place, selectedQuayId, mode: 'Departure' });
      }}
      onPressDeparture={(items, activeItemIndex) => {
        log('Departure clicked');
        openRoute('Dashboard_DepartureDetailsScreen', { items, activeItemIndex });
      }}
    />
  );
}
