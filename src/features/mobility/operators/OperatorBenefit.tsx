import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import type { FormFactor } from '@/domain/mobility/enums';
import type { GivenBenefit } from '@/domain/mobility/types';
import { useIsEligibleForBenefit } from '@/domain/mobility/useIsEligibleForBenefit';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { BenefitImage } from './BenefitImage';

interface Props {
  benefit: GivenBenefit;
  /** Of the vehicle that it is offered for. */
  formFactor: FormFactor;
  style?: StyleProp<ViewStyle>;
}

/** Tells what the traveller's ticket gives here, or what a ticket would give. */
export function OperatorBenefit({ benefit, formFactor, style }: Props) {
  const styles = useStyles();
  const { language } = useTranslation();
  const { isLoading, isError, isUserEligibleForBenefit } = useIsEligibleForBenefit(benefit);
  if (isLoading || isError) return null;
  const [headings, descriptions] = isUserEligibleForBenefit
    ? [benefit.headingWhenActive, benefit.descriptionWhenActive]
    : [benefit.headingWhenNotActive, benefit.descriptionWhenNotActive];
  const heading = getTextForLanguage(headings, language);
  return (
    <Section style={style}>
      <GenericSectionItem>
        <View style={styles.row}>
          <BenefitImage formFactor={formFactor} eligible={isUserEligibleForBenefit} style={styles.image} />
          <View style={styles.texts}>
            {heading ? <ThemeText typography="body__primary--bold">{heading}</ThemeText> : null}
            <ThemeText typography="body__secondary" color="secondary">
              {getTextForLanguage(descriptions, language)}
            </ThemeText>
          </View>
        </View>
      </GenericSectionItem>
    </Section>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  image: { marginLeft: spacing.small, marginRight: spacing.medium },
  texts: { flex: 1 },
}));
