import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { useTravellerTexts } from '@/domain/ticketing/useTravellerTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { getTransportModeText } from '@/ui/components/getTransportModeText';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { StyleSheet } from '@/ui/theme';
import { InspectionSymbol } from '../inspection/InspectionSymbol';
import { FareContractDetailItem } from '../parts/FareContractDetailItem';

/** Who travels on what, and whether this phone counts in an inspection. */
export function FareContractInfoDetailsSectionItem({
  fareContract,
  ...props
}: SectionItemProps & { fareContract: FareContract }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { topContainer } = useSectionItem(props);
  const { fareProduct, config } = useFareProduct(fareContract);
  const { validityStatus } = useFareContractInfo(fareContract);
  const travellers = useTravellerTexts(fareContract);
  const transportModes = config?.transportModes ?? [];
  const isSent = validityStatus === 'sent';
  const { label } = FareContractTexts;
  return (
    <View style={[topContainer, styles.row]} {...accessibilityProps({ isGrouped: true })}>
      <View style={styles.facts}>
        {transportModes.length > 0 ? (
          <FareContractDetailItem
            header={t(label.transportModes)}
            content={[getTransportModeText(transportModes, t)]}
          />
        ) : null}
        {travellers.length > 0 ? (
          <FareContractDetailItem header={t(label.travellers)} content={travellers} />
        ) : null}
      </View>
      {isSent || validityStatus === 'valid' ? (
        <InspectionSymbol preassignedFareProduct={fareProduct} sentTicket={isSent} />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  facts: { flex: 1, gap: spacing.medium },
}));
