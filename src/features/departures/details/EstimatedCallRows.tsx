/*
 * Lists the stops of a journey and keeps the state of whether the passed ones are folded away.
 * From the calls it works out which rows to show, which row carries the collapse button and which
 * situations each row gets, and EstimatedCallRow does the drawing. A press on the button flips the
 * state, and the list is worked out again from the same calls.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import { useTranslation } from '@/core/translations/commons';
import { DepartureDetailsTexts } from '@/core/translations/DepartureDetailsTexts';
import type { StopPlace } from '@/domain/transit/callTypes';
import { TripRow } from '@/domain/transit/leg-line/TripRow';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ExpandLess, ExpandMore } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { EstimatedCallWithMetadata } from './departureDetails';
import { EstimatedCallRow } from './EstimatedCallRow';

interface EstimatedCallRowsProps {
  calls: EstimatedCallWithMetadata[];
  mode?: TransportMode;
  subMode?: TransportSubmode;
  /**
   * Just whether this is given matters here, not its value; position 0 counts as given.
   */
  toStopPosition?: number;
  /**
   * Situations with these numbers are left out of the rows.
   */
  alreadyShownSituationNumbers: string[];
  onPressQuay: (stopPlace: StopPlace, quayId: string) => void;
  testID: string;
}

/** All stops of a journey. Those before the traveller gets on are folded away. */
export function EstimatedCallRows({
  calls,
  mode,
  subMode,
  toStopPosition,
  alreadyShownSituationNumbers,
  onPressQuay,
  testID,
}: EstimatedCallRowsProps) {
  const { t } = useTranslation();
  const [isCollapsed, setIsCollapsed] = useState(true);
  if (calls.length === 0) return null;

  // Includes the first stop of the service journey when the traveller gets on later.
  const passedCount = calls.filter(({ metadata }) => metadata.group === 'passed').length;
  // The first stop stays in view when folded, because its row holds the button that unfolds the
  // others.
  const shownCalls = isCollapsed
    ? calls.filter(({ metadata }) => metadata.isStartOfServiceJourney || metadata.group !== 'passed')
    : calls;
  // One less than the passed stops, as the first is not folded: with 5 passed stops the label says
  // 4. With 0 or 1 there is nothing to fold, and no row gets the button.
  const collapseButton = (
    <CollapseButtonRow
      label={t(DepartureDetailsTexts.collapse.label(passedCount - 1))}
      collapsed={isCollapsed}
      setCollapsed={(collapsed) => {
        // Has to come before the state is set, as it concerns the change that follows.
        animateNextChange();
        setIsCollapsed(collapsed);
      }}
      testID="intermediateStops"
    />
  );
  // Rows are keyed by position in the pattern and not by quay, since a vehicle can call at the
  // same quay twice.
  return (
    <View testID={testID}>
      {shownCalls.map((call) => (
        <EstimatedCallRow
          key={call.stopPositionInPattern}
          call={call}
          mode={mode}
          subMode={subMode}
          situations={getSituationsToShowForCall(call, alreadyShownSituationNumbers, toStopPosition)}
          collapseButton={passedCount > 1 && call.metadata.isStartOfServiceJourney ? collapseButton : null}
          onPressQuay={onPressQuay}
        />
      ))}
    </View>
  );
}

interface CollapseButtonRowProps {
  label: string;
  collapsed: boolean;
  /**
   * Receives the state to change to, not the current one.
   */
  setCollapsed: (collapsed: boolean) => void;
  testID: string;
}

function CollapseButtonRow({ label, collapsed, setCollapsed, testID }: CollapseButtonRowProps) {
  return (
    <TripRow onPress={() => setCollapsed(!collapsed)} isExpanded={!collapsed} testID={testID}>
      <View style={styles.collapseButton}>
        <ThemeText typography="body__secondary" color="secondary">
          {label}
        </ThemeText>
        <ThemeIcon svg={collapsed ? ExpandMore : ExpandLess} color="secondary" />
      </View>
    </TripRow>
  );
}

/** What the page has not said yet, at the stops that matter to the traveller. */
export function getSituationsToShowForCall(
  { metadata, situations }: Pick<EstimatedCallWithMetadata, 'metadata' | 'situations'>,
  alreadyShownSituationNumbers: string[],
  toStopPosition: number | undefined,
) {
  if (metadata.group !== 'trip') return [];
  // With a known destination, situations appear just at the last stop of the trip; without one,
  // each stop of the trip can show its own.
  if (toStopPosition !== undefined && !metadata.isEndOfGroup) return [];
  // A situation without a number cannot be matched with the list, so it is kept. If S1 is already
  // shown, a stop with S1, S2 and an unnumbered one gives the last two.
  return situations.filter(
    ({ situationNumber }) => !situationNumber || !alreadyShownSituationNumbers.includes(situationNumber),
  );
}

const styles = StyleSheet.create({
  collapseButton: { flexDirection: 'row', alignItems: 'center' },
});
