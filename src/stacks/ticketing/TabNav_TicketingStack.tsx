import type { TicketingRouteParams } from '@/core/navigation/routeParams';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { Ticketing_NotEnabledScreen } from '@/features/fare-contracts/Ticketing_NotEnabledScreen';
import { TicketHistoryRoute } from '../shared/TicketHistoryRoute';
import { TabStack } from '../TabStack';
import { Ticketing_RootScreen } from './Ticketing_RootScreen';

export function TabNav_TicketingStack() {
  const { enable_ticketing: isTicketingEnabled } = useRemoteConfigContext();
  return (
    <TabStack<TicketingRouteParams>
      screens={{
        Ticketing_RootScreen: isTicketingEnabled ? Ticketing_RootScreen : undefined,
        Ticketing_NotEnabledScreen: isTicketingEnabled ? undefined : Ticketing_NotEnabledScreen,
        Ticketing_TicketHistoryScreen: TicketHistoryRoute,
      }}
      options={{ headerShown: false }}
    />
  );
}
