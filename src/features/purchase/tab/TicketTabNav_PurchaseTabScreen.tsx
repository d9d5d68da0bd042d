import { ScrollView, View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { openRoute } from '@/core/navigation/openRoute';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { RecentFareContracts } from '../recent/RecentFareContracts';
import { repeatPurchase } from '../recent/recentPurchases';
import { useRecentFareContracts } from '../recent/useRecentFareContracts';
import { useGetFareProductsQuery } from '../selection/useGetFareProductsQuery';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import { useStartPurchase } from '../selection/useStartPurchase';
import type { PurchaseSelection } from '../types';
import { AnonymousPurchaseWarning } from './AnonymousPurchaseWarning';
import { ErrorWithAccountMessage } from './ErrorWithAccountMessage';
import { FareProducts } from './FareProducts';
import { UpgradeSplash } from './UpgradeSplash';

/** Where buying starts: with the last purchases, or with a kind of ticket. */
export function TicketTabNav_PurchaseTabScreen() {
  const styles = useStyles();
  const { must_upgrade_ticketing: mustUpgrade } = useRemoteConfigContext();
  const { authenticationType } = useAuthContext();
  if (mustUpgrade) return <UpgradeSplash />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} testID="purchaseTabScrollView">
      <ErrorWithAccountMessage />
      {authenticationType === 'none' ? null : <Shop />}
    </ScrollView>
  );
}

function Shop() {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  const { authenticationType } = useAuthContext();
  const { harborConnectionOverrides } = useFirestoreConfigurationContext();
  const { recentFareContracts, loading } = useRecentFareContracts();
  const { data: fareProducts } = useGetFareProductsQuery();
  const builder = usePurchaseSelectionBuilder();
  const startPurchase = useStartPurchase();

  function start(event: string, type: string, select: () => PurchaseSelection) {
    logEvent('Ticketing', event, { type });
    try {
      startPurchase(select(), 'Ticket');
    } catch (error) {
      // The operator has just withdrawn the last ticket of this kind.
      notifyBugsnag(error);
    }
  }

  return (
    <>
      <RecentFareContracts
        recentFareContracts={recentFareContracts}
        loading={loading}
        onSelect={(purchase, harbors) =>
          start('Recently used fare product selected', purchase.fareProductTypeConfig.type, () =>
            repeatPurchase(purchase, builder, harbors, harborConnectionOverrides),
          )
        }
      />
      <View
        style={[
          styles.products,
          recentFareContracts.length > 0 && { backgroundColor: theme.color.background.neutral[2].background },
        ]}
      >
        {authenticationType === 'phone' ? null : (
          <AnonymousPurchaseWarning
            onPress={() =>
              openRoute('Root_PurchaseAsAnonymousConsequencesScreen', {
                showLoginButton: true,
                transitionOverride: 'slide-from-bottom',
              })
            }
          />
        )}
        <FareProducts
          fareProducts={fareProducts}
          onProductSelect={({ type }) =>
            start('Fare product selected', type, () => builder.forType(type).build())
          }
        />
      </View>
    </>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color }) => ({
  page: { flex: 1, backgroundColor: color.background.neutral[1].background },
  content: { flexGrow: 1 },
  products: { flexGrow: 1 },
}));
