import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { fullDateTime } from '@/core/utils/dates';
import type { UsedAccess } from '@/domain/ticketing/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';

const MAX_SHOWN = 10;

/** When the latest journeys of a carnet began. */
export function UsedAccessesSectionItem({
  usedAccesses,
  ...props
}: SectionItemProps & { usedAccesses: UsedAccess[] }) {
  const { t, language } = useTranslation();
  const { spacing } = useThemeContext().theme;
  const { topContainer } = useSectionItem(props);
  const latest = [...usedAccesses].sort((a, b) => +b.startDateTime - +a.startDateTime).slice(0, MAX_SHOWN);
  return (
    <View style={[topContainer, { gap: spacing.small }]} {...accessibilityProps({ isGrouped: true })}>
      <ThemeText>{t(FareContractTexts.details.usedAccesses)}</ThemeText>
      {latest.map(({ startDateTime }) => (
        <ThemeText key={+startDateTime} typography="body__secondary" color="secondary">
          {fullDateTime(startDateTime, language)}
        </ThemeText>
      ))}
    </View>
  );
}
