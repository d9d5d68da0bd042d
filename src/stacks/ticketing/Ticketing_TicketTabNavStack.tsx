import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { TicketTabRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { useFareContracts } from '@/domain/ticketing/useFareContracts';
import { TicketTabNav_AvailableFareContractsTabScreen } from '@/features/fare-contracts/TicketTabNav_AvailableFareContractsTabScreen';
import { TicketTabNav_PurchaseTabScreen } from '@/features/purchase/tab/TicketTabNav_PurchaseTabScreen';
import { screenLayout } from '../laterScreen';
import { TabBar } from './TabBar';

const Tabs = createMaterialTopTabNavigator<TicketTabRouteParams>();

/** Buying tickets and the traveller's own ones, which come first for whoever has any. */
export function Ticketing_TicketTabNavStack() {
  const { t } = useTranslation();
  const { fareContracts } = useFareContracts({ availability: 'available' });
  return (
    <Tabs.Navigator
      screenLayout={screenLayout}
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ animationEnabled: false }}
      initialRouteName={
        fareContracts.length > 0
          ? 'TicketTabNav_AvailableFareContractsTabScreen'
          : 'TicketTabNav_PurchaseTabScreen'
      }
    >
      <Tabs.Screen
        name="TicketTabNav_PurchaseTabScreen"
        component={TicketTabNav_PurchaseTabScreen}
        options={{
          tabBarLabel: t(TicketingTexts.purchaseTab.label),
          tabBarAccessibilityLabel: t(TicketingTexts.purchaseTab.a11yLabel),
          tabBarButtonTestID: 'purchaseTab',
        }}
      />
      <Tabs.Screen
        name="TicketTabNav_AvailableFareContractsTabScreen"
        component={TicketTabNav_AvailableFareContractsTabScreen}
        options={{
          tabBarLabel: t(TicketingTexts.availableFareProductsAndReservationsTab.label),
          tabBarButtonTestID: 'activeTicketsTab',
        }}
      />
    </Tabs.Navigator>
  );
}
