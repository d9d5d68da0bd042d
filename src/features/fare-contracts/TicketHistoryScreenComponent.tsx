import { View } from 'react-native';
import { useAuthContext } from '@/core/auth/AuthContext';
import type { TicketHistoryMode } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { TicketHistoryModeTexts, TicketingTexts } from '@/core/translations/TicketingTexts';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import type { Reservation } from '@/domain/ticketing/types';
import { useFareContracts } from '@/domain/ticketing/useFareContracts';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { HoldingHands, TicketTilted } from '@/ui/theme/illustrations/tickets';
import { FareContractAndReservationsList } from './lists/FareContractAndReservationsList';

export interface TicketHistoryScreenProps {
  mode: TicketHistoryMode;
  onPressFareContract: (fareContractId: string) => void;
}

const illustrations = { historical: TicketTilted, sent: HoldingHands };

/** The tickets that are over, or those that the traveller bought for others. */
export function TicketHistoryScreenComponent({ mode, onPressFareContract }: TicketHistoryScreenProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { isLoadingFareContracts } = useTicketingContext();
  const texts = TicketHistoryModeTexts[mode];
  return (
    <View style={styles.screen}>
      <FullScreenHeader title={t(texts.title)} leftButton={{ type: 'back', withIcon: true }} />
      <FareContractAndReservationsList
        {...useHistory(mode)}
        isLoading={isLoadingFareContracts}
        onPressFareContract={onPressFareContract}
        emptyStateConfig={{
          title: t(TicketingTexts.ticketHistory.emptyState),
          details: t(texts.emptyDetail),
          illustrationComponent: illustrations[mode]({ theme, height: 84 }),
        }}
      />
    </View>
  );
}

function useHistory(mode: TicketHistoryMode) {
  const { abtCustomerId } = useAuthContext();
  const { sentFareContracts, reservations, rejectedReservations } = useTicketingContext();
  const { fareContracts } = useFareContracts({ availability: 'historical' });
  // As long as the traveller's own account isn't known, all purchases count as theirs.
  const isOwn = ({ customerAccountId }: Reservation) => !abtCustomerId || customerAccountId === abtCustomerId;
  return mode === 'historical'
    ? { fareContracts, reservations: rejectedReservations.filter(isOwn) }
    : {
        fareContracts: sentFareContracts,
        reservations: reservations.filter((reservation) => !isOwn(reservation)),
      };
}

const useStyles = StyleSheet.createThemeHook(({ color }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[1].background },
}));
