/*
 * Renders the top of a departure's details: the line with its time, a travel aid button, the
 * favourite and map buttons, and a realtime text built from the calls. The optional parts check
 * what is known before they appear, so the heading can render before there is a departure or a
 * boarding call. The boarding call feeds the time, the spoken label, the favourite and the start
 * of the map route, while the alighting call supplies just the end of that route. Presses on
 * travel aid and map go back to the caller through the two callbacks.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTranslation } from '@/core/translations/commons';
import { DepartureDetailsTexts } from '@/core/translations/DepartureDetailsTexts';
import { isInThePast } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import type { ServiceJourneyDeparture } from '@/domain/transit/callTypes';
import { getLineAndTimeA11yLabel } from '@/domain/transit/lineNames';
import type { TravelDetailsMapParams } from '@/domain/transit/serviceJourneyTypes';
import { useRealtimeText } from '@/domain/transit/useRealtimeText';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Button } from '@/ui/components/Button';
import { Divider } from '@/ui/components/Divider';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { DepartureTime } from '../estimated-calls/DepartureTime';
import { LineChip } from '../estimated-calls/LineChip';
import type { DepartureDetailsData, EstimatedCallWithMetadata } from './departureDetails';
import { FavoriteButton } from './FavoriteButton';
import { MapButton } from './MapButton';

interface DepartureHeadingProps {
  /**
   * May be missing while data is already given. The line and title still render then, but none of
   * the buttons do.
   */
  departure?: ServiceJourneyDeparture;
  data: DepartureDetailsData;
  isLoading: boolean;
  /** Where the traveller gets on, and where off. */
  boardingCall?: EstimatedCallWithMetadata;
  /**
   * Optional even when the boarding call is known: the map button then gets no quay to end at.
   */
  alightingCall?: EstimatedCallWithMetadata;
  onPressDetailsMap: (params: TravelDetailsMapParams) => void;
  onPressTravelAid: (departure: ServiceJourneyDeparture) => void;
  /** The screen reader begins here. */
  focusRef: Ref<View>;
}

/** Which vehicle it is, when it leaves, and what the traveller can do with it. */
export function DepartureHeading({
  departure,
  data,
  isLoading,
  boardingCall,
  alightingCall,
  onPressDetailsMap,
  onPressTravelAid,
  focusRef,
}: DepartureHeadingProps) {
  const styles = useStyles();
  // A cancelled trip can keep its favourite and map buttons but loses travel aid and the realtime
  // text. The two checks differ when departure is undefined: travel aid needs a departure to hand
  // on, while the realtime text needs just the calls and may still appear.
  return (
    <View style={styles.heading}>
      <LineAndTime data={data} boardingCall={boardingCall} focusRef={focusRef} />
      {departure && !departure.isTripCancelled ? (
        <TravelAidButton onPress={() => onPressTravelAid(departure)} />
      ) : null}
      {departure && boardingCall && data.line ? (
        <View style={styles.actions}>
          <FavoriteButton fromCall={boardingCall} line={data.line} />
          <MapButton
            departure={departure}
            data={data}
            isLoading={isLoading}
            fromQuayId={boardingCall.quay.id}
            toQuayId={alightingCall?.quay.id}
            onPressDetailsMap={onPressDetailsMap}
          />
        </View>
      ) : null}
      {departure?.isTripCancelled ? null : <LastPassedStop calls={data.estimatedCallsWithMetadata} />}
    </View>
  );
}

function LineAndTime({
  data,
  boardingCall,
  focusRef,
}: Pick<DepartureHeadingProps, 'data' | 'boardingCall' | 'focusRef'>) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const color = useThemeContext().theme.color.background.accent[0];
  const { publicCode, mode, subMode, title } = data;
  // Without a boarding call this is false. Otherwise the expected time counts, not the aimed one:
  // a departure aimed for 10:00 but expected at 10:04 still shows its time at 10:02.
  const isUpcoming = useClockReading(
    () => !!boardingCall && !isInThePast(boardingCall.expectedDepartureTime),
  );
  // Needs both a boarding call and a public code, and is undefined otherwise. It does not depend
  // on isUpcoming, so a label is also built for a departure whose time is no longer shown.
  const label = useClockReading(() =>
    boardingCall && publicCode ? getLineAndTimeA11yLabel(boardingCall, publicCode, t, language) : undefined,
  );
  return (
    <View
      {...accessibilityProps({ isGrouped: true, role: 'header', label })}
      ref={focusRef}
      style={styles.line}
    >
      <LineChip serviceJourney={{ line: { publicCode }, transportMode: mode, transportSubmode: subMode }} />
      <ThemeText typography="heading--medium" color={color} style={styles.title} testID="lineName">
        {title || t(DepartureDetailsTexts.header.notFound)}
      </ThemeText>
      {boardingCall && isUpcoming ? <DepartureTime departure={boardingCall} color={color} /> : null}
    </View>
  );
}

function TravelAidButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const analytics = useAnalyticsContext();
  const { isScreenReaderEnabled: screenReaderEnabled } = useAccessibilityContext();
  const { isTravelAidEnabled } = useFeatureTogglesContext();
  const { journeyAidEnabled } = usePreferencesContext().preferences;
  // Both the feature toggle and the traveller's own preference must be on. The check stands after
  // the hooks because React needs the same hooks to run on each render, also when one of these
  // settings changes.
  if (!isTravelAidEnabled || !journeyAidEnabled) return null;
  return (
    <Button
      expanded
      text={t(DepartureDetailsTexts.header.journeyAid)}
      onPress={() => {
        analytics.logEvent('Journey aid', 'Open journey aid clicked', { screenReaderEnabled });
        onPress();
      }}
      testID="journeyAidButton"
    />
  );
}

function LastPassedStop({ calls }: { calls: EstimatedCallWithMetadata[] }) {
  const styles = useStyles();
  const color = useThemeContext().theme.color.background.accent[0];
  const realtimeText = useRealtimeText(calls);
  // Without a text the divider goes too, so the heading does not end in a line with nothing under
  // it.
  if (!realtimeText) return null;
  return (
    <View style={styles.lastPassedStop}>
      <Divider />
      <ThemeText typography="body__secondary" color={color} style={styles.centred}>
        {realtimeText}
      </ThemeText>
    </View>
  );
}

/**
 * The line row wraps, which is what gives the title's minimum width its effect. In a row 340 wide
 * the title keeps at least 153; once the chip, the margin and the time need more than the other
 * 187, the time wraps and flex-end puts it at the end of the new row.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  heading: { gap: spacing.medium, marginHorizontal: spacing.medium },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', alignItems: 'center' },
  /** Beside large letters there is no room for the time: it goes to a line of its own. */
  title: { flex: 1, minWidth: '45%', marginRight: spacing.small },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.small },
  lastPassedStop: { gap: spacing.medium },
  centred: { textAlign: 'center' },
}));
