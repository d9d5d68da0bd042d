import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { formatToLongDateTime } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import { getShownPeriod } from '@/domain/ticketing/fareContractInfo';
import type { FareContract } from '@/domain/ticketing/types';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { StyleSheet } from '@/ui/theme';
import { StatusHeading } from '../parts/StatusHeading';
import { ProductName } from './ProductName';

/** The head of a ticket that stands for a trip with a shared scooter. */
export function FareContractShmoHeaderSectionItem({
  fareContract,
  ...props
}: SectionItemProps & { fareContract: FareContract }) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { topContainer } = useSectionItem(props);
  const { validTo } = getShownPeriod(fareContract);
  // It names the day once that is over.
  const end = useClockReading(() => formatToLongDateTime(new Date(validTo), language));
  return (
    <View style={[topContainer, styles.item]}>
      <ProductName fc={fareContract} />
      <StatusHeading text={t(FareContractTexts.shmoDetails.tripEnded(end))} />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  item: { alignItems: 'center', gap: spacing.small, paddingVertical: spacing.large },
}));
