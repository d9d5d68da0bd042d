import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { getReservationStatus } from '@/domain/ticketing/fareContractInfo';
import type { FareContract, Reservation } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { StyleSheet } from '@/ui/theme';
import { ValidityLine } from './ValidityLine';

type WithValidityLineProps = PropsWithChildren<
  { fc: FareContract } | { reservation: Reservation; enabledLine?: boolean }
>;

/** The head of a card, under the line that tells from afar how things stand. */
export function WithValidityLine({ children, ...props }: WithValidityLineProps) {
  const styles = useStyles();
  return (
    <View style={styles.head}>
      {'reservation' in props ? (
        props.enabledLine && <ValidityLine status={getReservationStatus(props.reservation)} />
      ) : (
        <FareContractLine {...props} />
      )}
      {children ? <View style={styles.content}>{children}</View> : null}
    </View>
  );
}

function FareContractLine({ fc }: { fc: FareContract }) {
  const { validityStatus } = useFareContractInfo(fc);
  const { fareProduct } = useFareProduct(fc);
  return <ValidityLine status={validityStatus} fareProductType={fareProduct?.type} />;
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  head: {
    flexGrow: 1,
    flexShrink: 1,
    // The line spans the whole card, its edge too.
    marginTop: -border.width.slim,
    marginHorizontal: -spacing.medium,
    borderTopLeftRadius: border.radius.regular,
    borderTopRightRadius: border.radius.regular,
    overflow: 'hidden',
  },
  content: {
    alignItems: 'center',
    gap: spacing.small,
    paddingVertical: spacing.large,
    paddingHorizontal: spacing.medium,
  },
}));
