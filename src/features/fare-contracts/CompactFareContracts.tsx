import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DashboardTexts } from '@/core/translations/DashboardTexts';
import { dictionary } from '@/core/translations/dictionary';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { useFareContracts } from '@/domain/ticketing/useFareContracts';
import { Button } from '@/ui/components/Button';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { useDelayGate } from '@/ui/components/useDelayGate';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { CompactTicketProps } from './card/CompactTicketCard';
import { usePreparedDetails } from './inspection/usePreparedDetails';

/** What is large waits until the screen that the app opens with is drawn. */
const FIRST_SCREEN_MS = 2000;

/** Tickets rarely take longer, and on a bad line whoever needs one can't wait for those they have. */
const LONGEST_WAIT_MS = 3000;

export type TicketComponent = ComponentType<CompactTicketProps>;

interface CompactFareContractsProps {
  /** Draws one of them. */
  Ticket: TicketComponent;
  onPressDetails: (fareContractId: string) => void;
  onPressBuy: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The tickets that are valid now, in short, or else the way to buy one. */
export function CompactFareContracts({
  Ticket,
  onPressDetails,
  onPressBuy,
  style,
}: CompactFareContractsProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { isLoadingFareContracts } = useTicketingContext();
  const canBuy = useDelayGate(LONGEST_WAIT_MS, isLoadingFareContracts);
  const { fareContracts } = useFareContracts({ availability: 'available', status: 'valid' });
  usePreparedDetails(fareContracts.length > 0, FIRST_SCREEN_MS);
  return (
    <View style={[styles.column, style]}>
      <ContentHeading text={t(dictionary.navigation.ticketing)} color={theme.color.background.accent[0]} />
      {fareContracts.length === 0 ? (
        <Button
          expanded
          text={t(DashboardTexts.buyButton)}
          onPress={onPressBuy}
          // Nobody is to buy a second ticket because the first one has not arrived yet.
          loading={!canBuy}
          testID="buyTicketsButton"
        />
      ) : null}
      {fareContracts.map((fareContract, index) => (
        <Ticket
          key={fareContract.id}
          fareContract={fareContract}
          onPressDetails={() => onPressDetails(fareContract.id)}
          testID={`fareContract${index}`}
        />
      ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ column: { gap: spacing.small } }));
