import type { Location } from '@/core/location/types';
import type { DepartureGroup, QuayGroup } from '@/domain/transit/callTypes';
import { isValidDeparture } from '@/features/departures/departureValidity';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet } from '@/ui/theme';
import { getDistanceFrom } from './getDistanceFrom';
import { LineItem, type OnPressDeparture } from './LineItem';
import { QuayHeaderItem } from './QuayHeaderItem';

const MAX_LINES = 5;

interface QuaySectionProps {
  quayGroup: QuayGroup;
  /** Where the traveller is. */
  location: Location | null;
  searchDate: string;
  onPressDeparture: OnPressDeparture;
  testID: string;
}

/** The favourite lines at one quay, those that leave first at the top. */
export function QuaySection({
  quayGroup: { quay, group },
  location,
  searchDate,
  onPressDeparture,
  testID,
}: QuaySectionProps) {
  // Which lines have departures left also changes with the clock, at each tick that renews the date.
  'use no memo';
  const styles = useStyles();
  const lines = sortAndLimit(group);
  if (lines.length === 0) return null;
  return (
    <Section style={styles.quay} testID={testID}>
      <QuayHeaderItem
        quay={quay}
        distance={getDistanceFrom(location, quay)}
        searchDate={searchDate}
        testID={testID}
      />
      {lines.map((line, index) => (
        <LineItem
          key={JSON.stringify(line.lineInfo)}
          group={line}
          onPressDeparture={onPressDeparture}
          testID={`lineItem${index}`}
        />
      ))}
    </Section>
  );
}

/** Lines without a departure that is worth showing are left out. */
const sortAndLimit = (group: DepartureGroup[]) =>
  group
    .flatMap((line) => {
      const next = line.departures.find(isValidDeparture);
      return next ? [{ line, time: Date.parse(next.time) }] : [];
    })
    .sort((a, b) => a.time - b.time)
    .slice(0, MAX_LINES)
    .map(({ line }) => line);

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ quay: { marginBottom: spacing.medium } }));
