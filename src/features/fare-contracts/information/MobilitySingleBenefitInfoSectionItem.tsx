import { View } from 'react-native';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { toFormFactorEnum } from '@/domain/mobility/enums';
import type { GivenBenefit } from '@/domain/mobility/types';
import { BenefitImageAsset } from '@/features/mobility/operators/BenefitImage';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';

/** What comes with a ticket, such as city bikes. */
export function MobilitySingleBenefitInfoSectionItem({
  benefit: { formFactors, ticketDescription },
  ...props
}: SectionItemProps & { benefit: GivenBenefit }) {
  const styles = useStyles();
  const { topContainer } = useSectionItem(props);
  return (
    <View style={[topContainer, styles.row]} {...accessibilityProps({ isGrouped: true })}>
      {formFactors.map((formFactor) => (
        <BenefitImageAsset key={formFactor} formFactor={toFormFactorEnum(formFactor)} />
      ))}
      <ThemeText typography="body__secondary" style={styles.text}>
        {useTextForLanguage(ticketDescription)}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  text: { flex: 1 },
}));
