import type { ComponentProps } from 'react';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { Dashboard_RootScreen } from '@/features/dashboard/Dashboard_RootScreen';
import { EarlyTicket } from '@/features/fare-contracts/card/EarlyTicket';
import type { TicketComponent } from '@/features/fare-contracts/CompactFareContracts';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { RetryBoundary } from '@/ui/components/RetryBoundary';
import { laterPart, laterScreen } from '../laterScreen';
import { type TabScreens, TabStack } from '../TabStack';

const LaterTicket = laterPart('CompactFareContractInfo', EarlyTicket);

/** A ticket that fails takes no other along. All of them come with the later screens. */
const Ticket = (props: ComponentProps<TicketComponent>) => (
  <RetryBoundary drawFailure={(retry) => <FailedTicket onRetry={retry} />}>
    <LaterTicket {...props} />
  </RetryBoundary>
);

function FailedTicket({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <MessageInfoBox
      type="error"
      message={t(dictionary.genericErrorMsg)}
      onPressConfig={{ action: onRetry, text: t(dictionary.retry) }}
    />
  );
}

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
