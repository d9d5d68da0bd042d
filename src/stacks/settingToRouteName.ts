import type { TabRouteParams } from '@/core/navigation/routeParams';
import type { UserPreferences } from '@/core/preferences/UserPreferences';

type StartScreen = NonNullable<UserPreferences['startScreen']>;

const routeNames: Record<StartScreen, keyof TabRouteParams> = {
  assistant: 'TabNav_DashboardStack',
  departures: 'TabNav_DeparturesStack',
  ticketing: 'TabNav_TicketingStack',
};

/** The tab that the app opens on, from the traveller's choice. What the phone has stored may be unknown here. */
export const settingToRouteName = (startScreen?: StartScreen) =>
  (startScreen && routeNames[startScreen]) || 'TabNav_DashboardStack';
