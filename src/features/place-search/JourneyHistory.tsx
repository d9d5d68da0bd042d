import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import type { JourneyHistoryEntry } from '@/features/location/HistoryStore';
import { useSearchHistoryContext } from '@/features/location/SearchHistoryContext';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import { HeaderSectionItem } from '@/ui/components/sections/HeaderSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { isNameMatching } from './filterPreviousLocations';
import { LocationSearchTexts } from './LocationSearchTexts';

const MAX_JOURNEYS = 3;

interface JourneyHistoryProps {
  searchText?: string;
  onSelect: (journey: JourneyHistoryEntry) => void;
}

/** The journeys searched last. */
export function JourneyHistory({ searchText = '', onSelect }: JourneyHistoryProps) {
  const { t } = useTranslation();
  const journeys = useFilteredJourneySearch(searchText).slice(0, MAX_JOURNEYS);
  if (journeys.length === 0) return null;

  const { previousJourneyResults, result } = LocationSearchTexts.journeySearch;
  return (
    <View>
      <HeaderSectionItem transparent mode="subheading" text={t(previousJourneyResults.heading)} />
      <Section>
        {journeys.map((journey, index) => {
          const [from, to] = journey;
          return (
            <GenericClickableSectionItem
              key={`${from.id}-${to.id}`}
              onPress={() => onSelect(journey)}
              testID={`journeyHistoryItem${index}`}
              {...accessibilityProps({
                isGrouped: true,
                role: 'button',
                label: t(result.a11yLabel(from.name, to.name)) + screenReaderPause,
                hint: t(result.a11yHint),
              })}
            >
              <ThemeText typography="body__primary--bold">{`${from.name} - ${to.name}`}</ThemeText>
            </GenericClickableSectionItem>
          );
        })}
      </Section>
    </View>
  );
}

/** The remembered journeys from or to a place whose name begins with the text. */
export function useFilteredJourneySearch(searchText = '') {
  const { journeyHistory } = useSearchHistoryContext();
  return searchText
    ? journeyHistory.filter((places) => places.some(({ name }) => isNameMatching(name, searchText)))
    : journeyHistory;
}
