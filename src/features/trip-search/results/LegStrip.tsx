/*
 * Lays out a trip as a row of legs with their start times, ending in the destination and the
 * arrival time. `useFittedCount` measures the room and the row and tells how many legs to draw;
 * the rest become a number in a counter. A leg on which the traveller stays seated gets no column
 * of its own. The whole strip is hidden from screen readers, so its content has to be told to them
 * elsewhere.
 */
import { View } from 'react-native';
import { Mode } from '@/core/journey-planner/enums';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { formatToClock } from '@/core/utils/dates';
import { isLineFlexibleTransport } from '@/domain/transit/lineNames';
import type { Leg, TripPattern } from '@/domain/transit/tripTypes';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { CounterIconBox } from '@/ui/components/CounterIconBox';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { DestinationIcon } from './DestinationIcon';
import { FootLeg } from './FootLeg';
import { isSignificantDifference } from './isSignificantDifference';
import { ConnectingLine, LegDash } from './legConnectors';
import { TransportationLeg } from './TransportationLeg';
import { useFittedCount } from './useFittedCount';

/** The trip from left to right, with its times. Legs for which there is no room are counted. */
export function LegStrip({ tripPattern, legs }: { tripPattern: TripPattern; legs: Leg[] }) {
  // The two refs and the layout handler belong to the elements `room` and `row` below; without
  // them there is nothing to measure.
  const { count: visibleCount, roomRef, rowRef, onRoomLayout } = useFittedCount(legs);
  const { t, language } = useTranslation();
  const { spacing } = useThemeContext().theme;
  const styles = useStyles();
  // The mark sits on the leg before, so it is looked up one place back. The first leg has none
  // before it and is never a continuation.
  const isContinuation = (index: number) => !!legs[index - 1]?.interchangeTo?.staySeated;
  // With five legs and room for three this is 2. Continuations are included, although they are not
  // drawn.
  const hiddenCount = legs.length - visibleCount;
  // The arrival belongs to the last leg, so the line of that leg decides on the prefix, even when
  // the leg itself is hidden.
  const prefix = isLineFlexibleTransport(legs.at(-1)?.line) ? t(dictionary.missingRealTimePrefix) : '';

  // `nextLeg` comes from the full list, so the last visible walk still knows its wait when the
  // next leg is hidden. The last visible leg draws no dash, since the counter brings its own, and
  // neither does a leg followed by a continuation. Arrival is formatted with `ceil` and departures
  // with `floor`, so rounding never promises an earlier arrival or a later departure.
  return (
    <View style={styles.strip} {...screenReaderHidden}>
      <View style={styles.room} ref={roomRef} onLayout={onRoomLayout}>
        <View style={styles.row} ref={rowRef}>
          {legs.slice(0, visibleCount).map((leg, index) => (
            <View key={index} style={styles.row}>
              {isContinuation(index) ? null : <LegColumn leg={leg} nextLeg={legs[index + 1]} index={index} />}
              {index < visibleCount - 1 && !isContinuation(index + 1) ? <LegDash /> : null}
            </View>
          ))}
          {hiddenCount > 0 ? (
            <>
              <LegDash />
              <CounterIconBox
                count={hiddenCount}
                spacing="standard"
                textType="body__primary--bold"
                style={styles.counter}
              />
            </>
          ) : null}
        </View>
        <ConnectingLine />
      </View>
      <ConnectingLine width={spacing.large} />
      <View style={styles.column}>
        <DestinationIcon />
        <ThemeText typography="body__secondary--bold" testID="endTime">
          {prefix + formatToClock(tripPattern.expectedEndTime, language, 'ceil')}
        </ThemeText>
      </View>
    </View>
  );
}

/** A leg above the time at which it starts. */
function LegColumn({ leg, nextLeg, index }: { leg: Leg; nextLeg?: Leg; index: number }) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  // Decides two things together: whether the aimed time stands struck through beside the expected
  // one, and whether the leg is centred above that wider pair of times.
  const isLate = isSignificantDifference(leg);
  const prefix = isLineFlexibleTransport(leg.line) ? t(dictionary.missingRealTimePrefix) : '';
  return (
    <View style={styles.column}>
      {leg.mode === Mode.Foot ? (
        <FootLeg leg={leg} nextLeg={nextLeg} />
      ) : (
        <TransportationLeg leg={leg} style={isLate && styles.centred} />
      )}
      <View style={styles.times}>
        <ThemeText
          // When to leave and when one is there are what everybody looks for.
          typography={index === 0 ? 'body__secondary--bold' : 'body__secondary'}
          testID={`schTime${index}`}
        >
          {prefix + formatToClock(leg.expectedStartTime, language, 'floor')}
        </ThemeText>
        {isLate ? (
          <ThemeText typography="body__tertiary--strike" color="secondary" testID={`aimTime${index}`}>
            {formatToClock(leg.aimedStartTime, language, 'floor')}
          </ThemeText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `flexShrink: 0` lets the row keep its natural width, so that it can turn out wider than the room
 * and be measured as such. `overflow: 'hidden'` cuts off what sticks out.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  strip: { flexDirection: 'row' },
  room: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  row: { flexDirection: 'row', flexShrink: 0 },
  column: { gap: spacing.xSmall },
  times: { flexDirection: 'row', justifyContent: 'center', alignItems: 'baseline', gap: spacing.xSmall },
  centred: { justifyContent: 'center' },
  /** Not as high as the legs with their times. */
  counter: { alignSelf: 'flex-start' },
}));
