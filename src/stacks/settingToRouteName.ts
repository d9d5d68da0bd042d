import type { TabRouteParams } from '@/core/navigation/routeParams';

/** The tab that the app opens on, from the traveller's choice. */
export function settingToRouteName(startScreen?: string): keyof TabRouteParams {
  switch (startScreen) {
    case 'departures':
      return 'TabNav_DeparturesStack';
    case 'ticketing':
      return 'TabNav_TicketingStack';
    default:
      return 'TabNav_DashboardStack';
  }
}
