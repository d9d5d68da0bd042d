import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { StyleSheet } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';
import { InspectionSymbol } from './InspectionSymbol';

/** Puts the symbol of a ticket beside what is said of it, and below when large letters need the width. */
export function WithInspectionSymbol({
  fareContract,
  children,
}: PropsWithChildren<{ fareContract: FareContract }>) {
  const styles = useStyles();
  const leastWidth = 120 * useFontScale();
  const { fareProduct } = useFareProduct(fareContract);
  const { validityStatus } = useFareContractInfo(fareContract);
  const isSent = validityStatus === 'sent';
  return (
    <View style={styles.row}>
      <View style={[styles.facts, { flexBasis: leastWidth }]}>{children}</View>
      {isSent || validityStatus === 'valid' ? (
        <InspectionSymbol preassignedFareProduct={fareProduct} sentTicket={isSent} />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.medium },
  facts: { flexGrow: 1, flexShrink: 1 },
}));
