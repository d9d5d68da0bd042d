import { View } from 'react-native';
import type { FareContract } from '@/domain/ticketing/types';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { FareContractFromTo } from '../parts/FareContractFromTo';
import { Description, ValidTo, ValidityTime } from '../parts/ValidityTexts';
import { WithValidityLine } from '../parts/WithValidityLine';
import { ProductName } from './ProductName';
import { SentToPhoneNumberMessageBox } from './SentToPhoneNumberMessageBox';

/** The head of a ticket's details. */
export function FareContractHeaderSectionItem({
  fareContract,
  ...props
}: SectionItemProps & { fareContract: FareContract }) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { topContainer } = useSectionItem(props);
  return (
    <View style={[topContainer, styles.item]}>
      <WithValidityLine fc={fareContract}>
        <ProductName fc={fareContract} />
        <ValidityTime fc={fareContract} />
        <ValidTo fc={fareContract} />
        <Description fc={fareContract} />
      </WithValidityLine>
      <SentToPhoneNumberMessageBox fc={fareContract} style={styles.box} />
      <FareContractFromTo
        fc={fareContract}
        mode="large"
        backgroundColor={theme.color.background.neutral[0]}
        style={styles.box}
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  item: { paddingVertical: 0 },
  box: { marginBottom: spacing.large },
}));
