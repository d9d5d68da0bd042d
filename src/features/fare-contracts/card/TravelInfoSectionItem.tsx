import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { useTravellerTexts } from '@/domain/ticketing/useTravellerTexts';
import { getTransportModeText } from '@/ui/components/getTransportModeText';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { WithInspectionSymbol } from '../inspection/WithInspectionSymbol';
import { CarnetFooter } from '../parts/CarnetFooter';
import { FareContractDetailItem } from '../parts/FareContractDetailItem';
import { FareContractFromTo } from '../parts/FareContractFromTo';
import { useCarnetFooter } from '../parts/useCarnetFooter';
import { SentToPhoneNumberMessageBox } from './SentToPhoneNumberMessageBox';

/** Where, by what and for whom a ticket is valid. */
export function TravelInfoSectionItem({ fc, ...props }: SectionItemProps & { fc: FareContract }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { topContainer } = useSectionItem(props);
  const { config } = useFareProduct(fc);
  const travellers = useTravellerTexts(fc);
  const carnet = useCarnetFooter(fc);
  const facts = [getTransportModeText(config?.transportModes, t), ...travellers].filter(Boolean);
  return (
    <View style={[topContainer, styles.item]}>
      <WithInspectionSymbol fareContract={fc}>
        <View style={styles.facts}>
          <FareContractFromTo fc={fc} mode="small" backgroundColor={theme.color.background.neutral[0]} />
          <FareContractDetailItem content={facts} />
        </View>
      </WithInspectionSymbol>
      <SentToPhoneNumberMessageBox fc={fc} />
      {carnet ? <CarnetFooter {...carnet} /> : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  item: { gap: spacing.large },
  facts: { gap: spacing.small },
}));
