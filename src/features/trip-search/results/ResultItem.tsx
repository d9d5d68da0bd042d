import { memo, useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { isInThePast } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import { getFilteredLegsByWalkOrWaitTime } from '@/domain/transit/legTimes';
import type { Leg, SearchTime, TripPattern } from '@/domain/transit/tripTypes';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { hasNativeDriver } from '@/ui/components/nativeDriver';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { StyleSheet } from '@/ui/theme';
import { LegStrip } from './LegStrip';
import { ResultItemFooter } from './ResultItemFooter';
import { ResultItemHeader } from './ResultItemHeader';
import { tripSummary } from './tripSummary';

interface ResultItemProps {
  tripPattern: TripPattern;
  onDetailsPressed: (tripPattern: TripPattern, resultIndex: number) => void;
  resultIndex: number;
  searchTime: SearchTime;
  testID?: string;
}

function ResultItem(props: ResultItemProps) {
  const legs = getFilteredLegsByWalkOrWaitTime(props.tripPattern);
  return legs.length > 0 ? <ResultCard {...props} legs={legs} /> : null;
}

/** Drawn anew only for other inputs: its list has a clock that ticks. */
export const MemoizedResultItem = memo(ResultItem);

function ResultCard({
  tripPattern,
  legs,
  onDetailsPressed,
  resultIndex,
  searchTime,
  testID,
}: ResultItemProps & { legs: Leg[] }) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const opacity = useFadeIn();
  const isPassed = useClockReading(
    () => searchTime.option !== 'now' && isInThePast(tripPattern.legs[0]!.expectedStartTime),
  );
  return (
    <PressableOpacity
      {...accessibilityProps({
        isGrouped: true,
        role: 'button',
        label: tripSummary(tripPattern, t, language, isPassed, resultIndex + 1),
        hint: t(TripSearchTexts.results.resultItem.footer.detailsHint),
      })}
      onPress={() => onDetailsPressed(tripPattern, resultIndex)}
      style={styles.pressable}
      testID={testID}
    >
      <Animated.View style={[styles.card, isPassed && styles.passed, { opacity }]}>
        <ResultItemHeader tripPattern={tripPattern} />
        <LegStrip tripPattern={tripPattern} legs={legs} />
        <ResultItemFooter tripPattern={tripPattern} />
      </Animated.View>
    </PressableOpacity>
  );
}

/** Begins before the card is first painted: every picture counts to somebody who waits. */
function useFadeIn() {
  const [opacity] = useState(() => new Animated.Value(0));
  useLayoutEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: hasNativeDriver }).start();
  }, [opacity]);
  return opacity;
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  pressable: { marginTop: spacing.small },
  card: {
    gap: spacing.small,
    padding: spacing.medium,
    paddingBottom: spacing.small,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[0].background,
  },
  passed: { backgroundColor: color.background.neutral[2].background },
}));
