import { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { useFareContracts } from '@/domain/ticketing/useFareContracts';
import { TravelTokenBox } from '@/features/mobile-token/TravelTokenBox';
import { RefreshControl } from '@/platform/refreshControl';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { TicketTilted } from '@/ui/theme/illustrations/tickets';
import { FareContractAndReservationsList } from './lists/FareContractAndReservationsList';
import { TicketHistoryLinks } from './lists/TicketHistoryLinks';

const texts = TicketingTexts.availableFareProductsAndReservationsTab;

/** What the traveller can travel with, now or later. */
export function TicketTabNav_AvailableFareContractsTabScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  const { reservations, isLoadingFareContracts, isRefreshingFareContracts, refetchFareContracts } =
    useTicketingContext();
  const { fareContracts } = useFareContracts({ availability: 'available' });

  const refresh = () => {
    refetchFareContracts();
    logEvent('Ticketing', 'Pull to refresh tickets', {
      reservationsCount: reservations.length,
      availableFareContractsCount: fareContracts.length,
    });
  };

  return (
    <View style={styles.screen}>
      <FareContractAndReservationsList
        fareContracts={fareContracts}
        reservations={reservations}
        isLoading={isLoadingFareContracts}
        onPressFareContract={(fareContractId) =>
          openRoute('Root_FareContractDetailsScreen', { fareContractId })
        }
        emptyStateConfig={{
          title: t(texts.noActiveTicketsTitle),
          details: t(texts.noActiveTicketsDetails),
          illustrationComponent: TicketTilted({ theme, height: 84 }),
        }}
        refreshControl={<RefreshControl refreshing={isRefreshingFareContracts} onRefresh={refresh} />}
        header={<TravelTokenBox showIfThisDevice={false} alwaysShowErrors={false} />}
        footer={<TicketHistoryLinks />}
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[1].background },
}));
