import type { ComponentType } from 'react';
import type { TabRouteParams } from '@/core/navigation/routeParams';
import type { TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import {
  Assistant,
  AssistantFill,
  Departures,
  DeparturesFill,
  MapPin,
  MapPinFill,
  Profile,
  ProfileFill,
  Ticketing,
  TicketingFill,
} from '@/ui/theme/icons/tabs';
import { TabNav_DashboardStack } from './dashboard/TabNav_DashboardStack';
import { laterScreen } from './laterScreen';

export interface TabItem {
  component: ComponentType;
  label: TranslatedText;
  /** For the ear, where it hears more than the label. */
  a11yLabel?: TranslatedText;
  icon: typeof Assistant;
  openIcon: typeof Assistant;
  testID: string;
  /** Has a dot until the traveller has logged in. */
  invitesToLogin?: true;
  /** With false it goes on drawing while another tab is open. */
  freezeOnBlur?: false;
}

const { navigation } = dictionary;

/** The tabs from left to right. */
export const tabs: Record<keyof TabRouteParams, TabItem> = {
  TabNav_DashboardStack: {
    component: TabNav_DashboardStack,
    label: navigation.assistant,
    a11yLabel: navigation.assistant_a11y,
    icon: Assistant,
    openIcon: AssistantFill,
    testID: 'assistantTab',
  },
  TabNav_MapStack: {
    component: laterScreen('TabNav_MapStack'),
    label: navigation.map,
    icon: MapPin,
    openIcon: MapPinFill,
    testID: 'mapTab',
    freezeOnBlur: false,
  },
  TabNav_DeparturesStack: {
    component: laterScreen('TabNav_DeparturesStack'),
    label: navigation.nearby,
    icon: Departures,
    openIcon: DeparturesFill,
    testID: 'departuresTab',
  },
  TabNav_TicketingStack: {
    component: laterScreen('TabNav_TicketingStack'),
    label: navigation.ticketing,
    icon: Ticketing,
    openIcon: TicketingFill,
    testID: 'ticketsTab',
  },
  TabNav_ProfileStack: {
    component: laterScreen('TabNav_ProfileStack'),
    label: navigation.profile,
    a11yLabel: navigation.profile_a11y,
    icon: Profile,
    openIcon: ProfileFill,
    testID: 'profileTab',
    invitesToLogin: true,
  },
};
