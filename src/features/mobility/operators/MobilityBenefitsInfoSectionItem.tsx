/*
 * Lists benefits in a bordered box, with pictures beside their texts and nothing to press. A
 * screen reader gets the whole item as one element, with a label built from the heading and the
 * benefits, because the pictures say nothing by themselves. Unlike the tiles, which show one form
 * factor, each benefit here names and pictures all of its own.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { toFormFactorEnum } from '@/domain/mobility/enums';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import type { GivenBenefit } from '@/domain/mobility/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { BorderedInfoBox } from '@/ui/components/BorderedInfoBox';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';
import { BenefitImageAsset, hasBenefitImage } from './BenefitImage';

/** What a ticket includes, in short. */
export function MobilityBenefitsInfoSectionItem({
  benefits,
  ...props
}: SectionItemProps & { benefits: GivenBenefit[] }) {
  const styles = useStyles();
  const { t, language } = useTranslation();
  const { color } = useThemeContext().theme;
  const { topContainer } = useSectionItem(props);
  const heading = t(MobilityTexts.includedWithTheTicket);
  // Gives two parts for each benefit: the form factors, joined by commas, and the text. A benefit
  // for bicycles and cars is thus read as both names, a pause, and what is included.
  const speak = ({ formFactors, ticketDescription }: GivenBenefit) => [
    formFactors.map((formFactor) => t(MobilityTexts.formFactor(toFormFactorEnum(formFactor)))).join(', '),
    getTextForLanguage(ticketDescription, language) ?? '',
  ];
  // Looks through all form factors, since a picture may belong to a later one. A single picture in
  // the list gives every benefit the image column.
  const hasImages = benefits.some(({ formFactors }) => formFactors.some(isPictured));
  // The parts are flattened before they are joined, so the same pause stands between all of them.
  // Two benefits make five parts with the heading.
  const label = [heading, ...benefits.flatMap(speak)].join(screenReaderPause);
  return (
    <View style={topContainer} {...accessibilityProps({ isGrouped: true, label })}>
      <ThemeText typography="body__secondary" color="secondary">
        {heading}
      </ThemeText>
      <BorderedInfoBox type="large" backgroundColor={color.background.neutral[0]} style={styles.box}>
        {benefits.map((benefit) => (
          <BenefitInfo
            key={benefit.id + benefit.callToAction.url}
            benefit={benefit}
            hasImageColumn={hasImages}
          />
        ))}
      </BorderedInfoBox>
    </View>
  );
}

/**
 * Benefits carry form factors in the form that the server and filters use, so they are converted
 * before the question is asked.
 */
const isPictured = (formFactor: GivenBenefit['formFactors'][number]) =>
  hasBenefitImage(toFormFactorEnum(formFactor));

interface BenefitInfoProps {
  benefit: GivenBenefit;
  /** Texts begin in one line, also beside a benefit without an image. */
  hasImageColumn: boolean;
}

function BenefitInfo({ benefit: { formFactors, ticketDescription }, hasImageColumn }: BenefitInfoProps) {
  const styles = useStyles();
  const { language } = useTranslation();
  const fontScale = useFontScale();
  // Pictures grow with the text: at a font scale of 1.5 they measure 42 by 27. The width is also
  // the least width of the column, which keeps the place of one picture where there is none.
  // Several pictures make it wider.
  const size = { width: 28 * fontScale, height: 18 * fontScale };
  return (
    <View style={styles.row}>
      {hasImageColumn ? (
        <View style={[styles.images, { minWidth: size.width }]}>
          {formFactors.map((formFactor) => (
            <BenefitImageAsset key={formFactor} formFactor={toFormFactorEnum(formFactor)} svgProps={size} />
          ))}
        </View>
      ) : null}
      <ThemeText typography="body__tertiary" style={styles.description}>
        {getTextForLanguage(ticketDescription, language)}
      </ThemeText>
    </View>
  );
}

/**
 * The description takes the width that the pictures leave, so that a long text wraps inside the
 * box.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  box: { marginTop: spacing.small, gap: spacing.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  images: { flexDirection: 'row', gap: spacing.small },
  description: { flex: 1 },
}));
