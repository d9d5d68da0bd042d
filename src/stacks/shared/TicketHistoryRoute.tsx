import { openRoute } from '@/core/navigation/openRoute';
import type { TicketingRouteParams } from '@/core/navigation/routeParams';
import { TicketHistoryScreenComponent } from '@/features/fare-contracts/TicketHistoryScreenComponent';
import type { RouteProps } from './RouteProps';

export const TicketHistoryRoute = ({
  route,
}: RouteProps<TicketingRouteParams['Ticketing_TicketHistoryScreen']>) => (
  <TicketHistoryScreenComponent
    mode={route.params.mode}
    onPressFareContract={(fareContractId) => openRoute('Root_FareContractDetailsScreen', { fareContractId })}
  />
);
