/*
 * Puts a heading and the benefit tiles into an item of a section. The tiles do the work: a press
 * updates the saved map filter, and the callback receives the result, so whoever uses this item
 * has only to navigate.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import type { GivenBenefit, MapFilter } from '@/domain/mobility/types';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import { BenefitTiles } from './BenefitTiles';

type Props = SectionItemProps & {
  benefits: GivenBenefit[];
  /**
   * Called after the filter has been saved, with the whole filter and not just the change.
   */
  onNavigateToMap: (filter: MapFilter) => void;
};

/** What a ticket includes, with the way to it on the map. */
export function MobilityBenefitsActionSectionItem({ benefits, onNavigateToMap, ...props }: Props) {
  const { t } = useTranslation();
  const { color, spacing } = useThemeContext().theme;
  // The remaining props describe the item's place in its section, and the container style is
  // derived from them.
  const { topContainer } = useSectionItem(props);
  return (
    <View style={[topContainer, { gap: spacing.small }]}>
      <ThemeText typography="body__secondary" color="secondary">
        {t(FareContractTexts.label.includedBenefits)}
      </ThemeText>
      <BenefitTiles
        benefits={benefits}
        interactiveColor={color.interactive[2]}
        onNavigateToMap={onNavigateToMap}
      />
    </View>
  );
}
