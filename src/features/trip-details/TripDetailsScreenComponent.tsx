/*
 * Shows one trip as a full screen: a heading with place names and clock times, the trip in the
 * body, and a buy button in the footer when there is something to sell. The pattern passed in is
 * only the starting point, since a hook turns it into an updated one. Heading, body and purchase
 * selection read that updated pattern, so they agree with each other. An update error goes to the
 * body next to the pattern and does not replace the screen.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { type Language, useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { formatToClock } from '@/core/utils/dates';
import type { Leg, TripPattern } from '@/domain/transit/tripTypes';
import type { PurchaseSelection } from '@/features/purchase/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { logUsageEvent } from '@/platform/screenAnalytics';
import { Button } from '@/ui/components/Button';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Ticket } from '@/ui/theme/icons/ticketing';
import { Duration } from '@/ui/theme/icons/time';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { usePurchaseSelectionFromTrip } from './ticket-offer/usePurchaseSelectionFromTrip';
import { Trip, type TripProps } from './Trip';
import { useCurrentTripPatternWithUpdates } from './useCurrentTripPatternWithUpdates';

/**
 * The shared props are picked from the props of Trip, so a changed signature there shows up here
 * as a type error. The three press handlers travel on in the rest object without being touched.
 */
interface TripDetailsScreenProps extends Pick<
  TripProps,
  'tripPattern' | 'onPressDetailsMap' | 'onPressDeparture' | 'onPressQuay'
> {
  onPressBuyTicket: (selection: PurchaseSelection) => void;
}

export function TripDetailsScreenComponent({
  tripPattern,
  onPressBuyTicket,
  ...callbacks
}: TripDetailsScreenProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  // Everything below must use the updated pattern; reading the tripPattern prop directly would let
  // one part of the screen show older times than another.
  const { updatedTripPattern, error } = useCurrentTripPatternWithUpdates(tripPattern);
  // Worked out from the updated pattern, so the offer follows changes to the trip. Without a
  // selection the footer is null and the buy button is absent, which means onPressBuyTicket is not
  // called without one.
  const selection = usePurchaseSelectionFromTrip(updatedTripPattern);
  return (
    <FullScreenView
      headerProps={{
        leftButton: { type: 'back', withIcon: true },
        title: t(TripDetailsTexts.header.title),
        color: theme.color.background.accent[0],
      }}
      parallaxContent={(focusRef) => <TripHeading tripPattern={updatedTripPattern} focusRef={focusRef} />}
      footer={selection ? <BuyTicketButton onPress={() => onPressBuyTicket(selection)} /> : null}
    >
      <Trip tripPattern={updatedTripPattern} error={error} {...callbacks} />
    </FullScreenView>
  );
}

/**
 * Names and times sit in two separately grouped views, so a screen reader meets them as two
 * elements. The ref goes on the first, which has the header role.
 */
function TripHeading({ tripPattern, focusRef }: { tripPattern: TripPattern; focusRef: Ref<View> }) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const color = useThemeContext().theme.color.background.accent[0];
  const { title, titleFromTo, titleFromToA11yLabel, startEndTime, startEndTimeA11yLabel } =
    TripDetailsTexts.header;
  // Undefined when either end lacks a name. The visible text and the spoken label both test this
  // value, so they fall back to the general title together.
  const names = getFromToName(tripPattern.legs);
  const times = getStartEndTime(tripPattern, language);
  return (
    <View style={styles.heading}>
      <View
        {...accessibilityProps({
          isGrouped: true,
          role: 'header',
          label: t(names ? titleFromToA11yLabel(names) : title),
        })}
        ref={focusRef}
      >
        <ThemeText typography="heading--medium" color={color}>
          {t(names ? titleFromTo(names) : title)}
        </ThemeText>
      </View>
      <View
        {...accessibilityProps({ isGrouped: true, label: t(startEndTimeA11yLabel(times)) })}
        style={styles.times}
      >
        <ThemeIcon svg={Duration} color={color} />
        <ThemeText color={color}>{t(startEndTime(times))}</ThemeText>
      </View>
    </View>
  );
}

/**
 * Takes the start of the first leg and the end of the last: legs A to B and B to C give A and C.
 * An empty list, or a missing or empty name at either end, gives undefined, so half a heading is
 * not built.
 */
function getFromToName(legs: Leg[]) {
  const fromName = legs[0]?.fromPlace.name;
  const toName = legs.at(-1)?.toPlace.name;
  return fromName && toName ? { fromName, toName } : undefined;
}

/**
 * The start is rounded down and the end up, so the span shown does not come out shorter than the
 * expected one. In whole minutes, 10:05:40 to 10:30:20 reads as 10:05 to 10:31.
 */
const getStartEndTime = ({ expectedStartTime, expectedEndTime }: TripPattern, language: Language) => ({
  startTime: formatToClock(expectedStartTime, language, 'floor'),
  endTime: formatToClock(expectedEndTime, language, 'ceil'),
});

function BuyTicketButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { text, a11yLabel } = TripDetailsTexts.trip.buyTicket;
  return (
    <Button
      expanded
      text={t(text)}
      rightIcon={{ svg: Ticket }}
      accessibilityLabel={t(a11yLabel)}
      onPress={() => {
        // Logged before the handler runs, so the press is counted even if the handler throws.
        logUsageEvent('click_trip_purchase_button');
        onPress();
      }}
      testID="buyTicketButton"
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  heading: { gap: spacing.medium, marginHorizontal: spacing.medium },
  times: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
}));
