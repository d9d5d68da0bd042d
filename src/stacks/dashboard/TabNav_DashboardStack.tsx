import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { Dashboard_RootScreen } from '@/features/dashboard/Dashboard_RootScreen';
import type { TicketComponent } from '@/features/fare-contracts/CompactFareContracts';
import { laterScreen } from '../laterScreen';
import { screenLayout } from '../lazyScreen';
import { screenOptions } from '../screenOptions';

const Stack = createStackNavigator<DashboardRouteParams>();

const laterScreens = {
  Dashboard_TripSearchScreen: laterScreen('Dashboard_TripSearchScreen'),
  Dashboard_TripDetailsScreen: laterScreen('Dashboard_TripDetailsScreen'),
  Dashboard_DepartureDetailsScreen: laterScreen('Dashboard_DepartureDetailsScreen'),
  Dashboard_TravelDetailsMapScreen: laterScreen('TravelDetailsMapRoute'),
  Dashboard_NearbyStopPlacesScreen: laterScreen('Dashboard_NearbyStopPlacesScreen'),
  Dashboard_PlaceScreen: laterScreen('Dashboard_PlaceScreen'),
  Dashboard_FavoriteDeparturesScreen: laterScreen('Dashboard_FavoriteDeparturesScreen'),
  Dashboard_TravelAidScreen: laterScreen('TravelAidRoute'),
};

const LaterTicket = laterScreen('CompactFareContractInfo');

/** Comes with the later screens, which are here before any ticket. */
const Ticket = (props: ComponentProps<TicketComponent>) =>
  screenLayout({ children: <LaterTicket {...props} /> });

const Dashboard_Root = () => <Dashboard_RootScreen Ticket={Ticket} />;

export const TabNav_DashboardStack = () => (
  <Stack.Navigator
    screenLayout={screenLayout}
    screenOptions={screenOptions('slide-from-right', { headerShown: false })}
  >
    <Stack.Screen name="Dashboard_RootScreen" component={Dashboard_Root} />
    {Object.entries(laterScreens).map(([name, component]) => (
      <Stack.Screen key={name} name={name as keyof typeof laterScreens} component={component} />
    ))}
  </Stack.Navigator>
);
