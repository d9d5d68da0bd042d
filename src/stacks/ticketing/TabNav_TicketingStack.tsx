import { createStackNavigator } from '@react-navigation/stack';
import type { TicketingRouteParams } from '@/core/navigation/routeParams';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { Ticketing_NotEnabledScreen } from '@/features/fare-contracts/Ticketing_NotEnabledScreen';
import { screenLayout } from '../lazyScreen';
import { TicketHistoryRoute } from '../shared/TicketHistoryRoute';
import { Ticketing_RootScreen } from './Ticketing_RootScreen';

const Stack = createStackNavigator<TicketingRouteParams>();

export function TabNav_TicketingStack() {
  const { enable_ticketing: isTicketingEnabled } = useRemoteConfigContext();
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      {isTicketingEnabled ? (
        <Stack.Screen name="Ticketing_RootScreen" component={Ticketing_RootScreen} />
      ) : (
        <Stack.Screen name="Ticketing_NotEnabledScreen" component={Ticketing_NotEnabledScreen} />
      )}
      <Stack.Screen name="Ticketing_TicketHistoryScreen" component={TicketHistoryRoute} />
    </Stack.Navigator>
  );
}
