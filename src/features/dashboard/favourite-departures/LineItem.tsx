import { ScrollView, View } from 'react-native';
import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { insets } from '@/core/utils/insets';
import { useClockReading } from '@/core/utils/useClockReading';
import type { DepartureGroup, GroupedDeparture, ServiceJourneyDeparture } from '@/domain/transit/callTypes';
import { isValidDeparture } from '@/features/departures/departureValidity';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { TransportationIconBox } from '@/ui/components/TransportationIconBox';
import { StyleSheet } from '@/ui/theme';
import { DepartureTimeItem } from './DepartureTimeItem';
import { getAccessibilityTextFirstDeparture } from './departureTimes';

export type OnPressDeparture = (items: ServiceJourneyDeparture[], activeItemIndex: number) => void;

type LineItemProps = SectionItemProps & {
  group: DepartureGroup;
  onPressDeparture: OnPressDeparture;
  testID: string;
};

/** A line and its next departures. For the screen reader all of it is one button. */
export function LineItem({
  group: { lineInfo, departures },
  onPressDeparture,
  testID,
  ...props
}: LineItemProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const destination = formatDestinationDisplay(t, lineInfo?.destinationDisplay) ?? '';
  const title = `${lineInfo?.lineNumber ?? ''} ${destination}`;
  const label = useClockReading(() =>
    getAccessibilityTextFirstDeparture(title, departures.filter(isValidDeparture), t, language),
  );
  const open = (index: number) => onPressDeparture(departures.map(toServiceJourneyDeparture), index);
  // The first ones may have left since the list was loaded.
  const openNext = () => open(Math.max(departures.findIndex(isValidDeparture), 0));

  return (
    <GenericSectionItem {...props}>
      <View style={styles.line}>
        <PressableOpacity
          {...accessibilityProps({
            isGrouped: true,
            role: 'button',
            label,
            hint: t(DeparturesTexts.results.lines.lineNameAccessibilityHint) + screenReaderPause,
          })}
          onPress={openNext}
          hitSlop={insets.symmetric(12, 0)}
          style={styles.title}
          testID={testID}
        >
          <TransportationIconBox mode={lineInfo?.transportMode} subMode={lineInfo?.transportSubmode} />
          <ThemeText style={styles.titleText} testID={`${testID}Title`}>
            {title}
          </ThemeText>
        </PressableOpacity>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.times}
          contentContainerStyle={styles.timesContent}
          {...screenReaderHidden}
        >
          {departures.map((departure, index) => (
            <DepartureTimeItem
              key={departure.serviceJourneyId + departure.aimedTime}
              departure={departure}
              onPress={() => open(index)}
              testID={`depTime${index}`}
            />
          ))}
        </ScrollView>
      </View>
    </GenericSectionItem>
  );
}

const toServiceJourneyDeparture = ({
  serviceJourneyId,
  serviceDate,
  aimedTime,
  stopPositionInPattern,
  cancellation,
}: GroupedDeparture): ServiceJourneyDeparture => ({
  serviceJourneyId,
  serviceDate,
  date: aimedTime,
  fromStopPosition: stopPositionInPattern,
  isTripCancelled: cancellation,
});

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  line: { flex: 1, gap: spacing.medium },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  titleText: { flex: 1 },
  // Lets the times run out to the edges of the card.
  times: { marginHorizontal: -spacing.medium },
  timesContent: { gap: spacing.small, paddingHorizontal: spacing.medium },
}));
