import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { useTravellerTexts } from '@/domain/ticketing/useTravellerTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { getTransportModeText } from '@/ui/components/getTransportModeText';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { StyleSheet } from '@/ui/theme';
import { WithInspectionSymbol } from '../inspection/WithInspectionSymbol';
import { FareContractDetailItem } from '../parts/FareContractDetailItem';

/** Who travels on what, and whether this phone counts in an inspection. */
export function FareContractInfoDetailsSectionItem({
  fareContract,
  ...props
}: SectionItemProps & { fareContract: FareContract }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { topContainer } = useSectionItem(props);
  const { config } = useFareProduct(fareContract);
  const travellers = useTravellerTexts(fareContract);
  const transportModes = config?.transportModes ?? [];
  const { label } = FareContractTexts;
  return (
    <View style={topContainer} {...accessibilityProps({ isGrouped: true })}>
      <WithInspectionSymbol fareContract={fareContract}>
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
      </WithInspectionSymbol>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  facts: { gap: spacing.medium },
}));
