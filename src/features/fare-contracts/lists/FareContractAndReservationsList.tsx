import type { ComponentProps, ReactElement } from 'react';
import { FlatList, type RefreshControlProps, View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useServerTimeReading } from '@/core/time/TimeContext';
import { getValidityStatus } from '@/domain/ticketing/fareContractInfo';
import { useIsSentToOthers } from '@/domain/ticketing/ownership';
import type { FareContract, Reservation } from '@/domain/ticketing/types';
import { EmptyState } from '@/ui/components/EmptyState';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet } from '@/ui/theme';
import { FareContractOrReservation } from '../FareContractOrReservation';
import { usePreparedDetails } from '../inspection/usePreparedDetails';
import {
  type TicketOrReservation,
  isReservation,
  sortFcOrReservationByValidityAndCreation,
} from './sortFcOrReservationByValidityAndCreation';

interface Props {
  fareContracts: FareContract[];
  reservations: Reservation[];
  onPressFareContract: (fareContractId: string) => void;
  emptyStateConfig: Omit<ComponentProps<typeof EmptyState>, 'testID'>;
  /** Nobody knows yet whether there are any. */
  isLoading?: boolean;
  /** These scroll along. */
  header?: ReactElement;
  footer?: ReactElement;
  refreshControl?: ReactElement<RefreshControlProps>;
}

const FOOTER = 'footer';

/** Until the first tickets are drawn. */
const FIRST_TICKETS_MS = 300;

/** A page of tickets, of which only those in sight are drawn. */
export function FareContractAndReservationsList({
  fareContracts,
  reservations,
  onPressFareContract,
  emptyStateConfig,
  isLoading = false,
  header,
  footer,
  refreshControl,
}: Props) {
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  const isValid = useIsValid(fareContracts);
  const entries = sortFcOrReservationByValidityAndCreation([...fareContracts, ...reservations], isValid);
  usePreparedDetails(fareContracts.length > 0, FIRST_TICKETS_MS);

  const openDetails = (fareContractId: string) => {
    logEvent('Ticketing', 'Ticket details clicked');
    onPressFareContract(fareContractId);
  };

  // The footer is a row, or it would stand under the first tickets until all the others are drawn.
  const rows: (TicketOrReservation | typeof FOOTER)[] = [...entries, FOOTER];
  const emptyState = isLoading ? <Spinner /> : <EmptyState {...emptyStateConfig} testID="fareContracts" />;
  return (
    <FlatList
      data={rows}
      keyExtractor={(entry) => {
        if (entry === FOOTER) return entry;
        return isReservation(entry) ? entry.orderId : entry.id;
      }}
      renderItem={({ item, index }) =>
        item === FOOTER ? (
          (footer ?? null)
        ) : (
          <View style={styles.entry}>
            <FareContractOrReservation
              fcOrReservation={item}
              index={index}
              onPressFareContract={() => !isReservation(item) && openDetails(item.id)}
            />
          </View>
        )
      }
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      windowSize={7}
      refreshControl={refreshControl}
      ListHeaderComponent={
        <View style={styles.header}>
          {header}
          {/* Always there, so that the gap is there exactly when the header is. */}
          <View>{entries.length === 0 ? emptyState : null}</View>
        </View>
      }
      contentContainerStyle={styles.content}
    />
  );
}

/** Draws the list again only when a ticket becomes valid or runs out. */
function useIsValid(fareContracts: FareContract[]) {
  const isSentToOthers = useIsSentToOthers();
  const validity = useServerTimeReading((now) =>
    fareContracts
      .map((fareContract) => getValidityStatus(now, fareContract, isSentToOthers(fareContract)))
      .map((status) => (status === 'valid' ? 1 : 0))
      .join(''),
  );
  return (fareContract: FareContract) => validity[fareContracts.indexOf(fareContract)] === '1';
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { padding: spacing.medium },
  header: { gap: spacing.large },
  entry: { marginBottom: spacing.large },
}));
