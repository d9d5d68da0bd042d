import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

/** The tabs that share the screens of stops and departures, by the beginning of their routes' names. */
export type SharingTab = 'Dashboard' | 'Map' | 'Departures';

export interface RouteProps<Params> {
  route: { name: string; params: Params };
  navigation: StackNavigationProp<ParamListBase>;
}
