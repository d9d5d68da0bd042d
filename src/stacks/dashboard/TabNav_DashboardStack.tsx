import type { ComponentProps } from 'react';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { Dashboard_RootScreen } from '@/features/dashboard/Dashboard_RootScreen';
import type { TicketComponent } from '@/features/fare-contracts/CompactFareContracts';
import { RetryBoundary } from '@/ui/components/RetryBoundary';
import { FailedScreen } from '../FailedScreen';
import { laterScreen } from '../laterScreen';
import { type TabScreens, TabStack } from '../TabStack';

const LaterTicket = laterScreen('CompactFareContractInfo');

/** Fails alone, but comes with the later screens, and so with all other tickets. */
const Ticket = (props: ComponentProps<TicketComponent>) => (
  <RetryBoundary drawFailure={(retry) => <FailedScreen onRetry={retry} />}>
    <LaterTicket {...props} />
  </RetryBoundary>
);

const screens: TabScreens<DashboardRouteParams> = {
  Dashboard_RootScreen: () => <Dashboard_RootScreen Ticket={Ticket} />,
  Dashboard_TripSearchScreen: laterScreen('Dashboard_TripSearchScreen'),
  Dashboard_TripDetailsScreen: laterScreen('Dashboard_TripDetailsScreen'),
  Dashboard_DepartureDetailsScreen: laterScreen('Dashboard_DepartureDetailsScreen'),
  Dashboard_TravelDetailsMapScreen: laterScreen('TravelDetailsMapRoute'),
  Dashboard_NearbyStopPlacesScreen: laterScreen('Dashboard_NearbyStopPlacesScreen'),
  Dashboard_PlaceScreen: laterScreen('Dashboard_PlaceScreen'),
  Dashboard_FavoriteDeparturesScreen: laterScreen('Dashboard_FavoriteDeparturesScreen'),
  Dashboard_TravelAidScreen: laterScreen('TravelAidRoute'),
};

export const TabNav_DashboardStack = () => <TabStack screens={screens} />;
