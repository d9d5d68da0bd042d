import { View } from 'react-native';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import type { FareContract } from '@/domain/ticketing/types';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { StyleSheet } from '@/ui/theme';
import { Barcode } from '../inspection/Barcode';
import { WHITE } from '../inspection/CodeBox';

/** The code of a valid ticket. */
export function BarcodeSectionItem({
  fareContract,
  ...props
}: SectionItemProps & { fareContract: FareContract }) {
  const styles = useStyles();
  const { topContainer } = useSectionItem(props);
  const { mobileTokenStatus } = useMobileTokenContext();
  return (
    <View style={[topContainer, mobileTokenStatus === 'staticQr' && styles.aroundQr]}>
      <Barcode validityStatus="valid" fc={fareContract} />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  aroundQr: { backgroundColor: WHITE, borderColor: WHITE, paddingVertical: 2 * spacing.xLarge },
}));
