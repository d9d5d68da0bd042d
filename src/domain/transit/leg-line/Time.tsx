/*
 * Writes the time of a call in one of three ways, picked by getTimeRepresentationType: planned
 * only, expected only, or both. The same write helper formats each of them, so rounding, seconds
 * and the "ca." prefix are alike wherever a time appears.
 */
import { View } from 'react-native';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { formatToClock } from '@/core/utils/dates';
import { AccessibleText } from '@/ui/components/AccessibleText';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { getTimeRepresentationType } from '../legTimes';

export interface TimeValues {
  aimedTime: string;
  expectedTime?: string;
  /** Nobody knows where the vehicle is: what is expected is only what was planned. */
  missingRealTime?: boolean;
}

interface TimeProps {
  timeValues: TimeValues;
  roundingMethod: 'floor' | 'ceil' | 'round';
  timeIsApproximation?: boolean;
}

/** When a vehicle is at a stop; if that is not as planned, with the planned time struck out below. */
export function Time({ timeValues, roundingMethod, timeIsApproximation = false }: TimeProps) {
  const { t, language } = useTranslation();
  const { debugShowSeconds } = usePreferencesContext().preferences;
  // Without an expected time the planned one takes its place; the difference is then zero and a
  // single time is shown.
  const { aimedTime, expectedTime = aimedTime } = timeValues;

  const write = (time: string) =>
    (timeIsApproximation ? t(dictionary.missingRealTimePrefix) : '') +
    formatToClock(time, language, roundingMethod, debugShowSeconds);

  // A missing real time is checked before any difference, so an expectedTime that differs is
  // ignored in that case.
  switch (getTimeRepresentationType(timeValues)) {
    case 'no-realtime':
      return (
        <ThemeText style={styles.time} testID="schCaTime">
          {write(aimedTime)}
        </ThemeText>
      );
    // Up to and including 60 seconds apart, early or late. Aimed 10:10:00 and expected 10:11:00
    // shows only the expected time.
    case 'no-significant-difference':
      return (
        <ThemeText style={styles.time} testID="schTime">
          {write(expectedTime)}
        </ThemeText>
      );
    // From 61 seconds, say 10:10:00 against 10:11:01. The prefixes tell the two times apart for a
    // screen reader, which can't convey the strike-through.
    case 'significant-difference':
      return (
        <View style={styles.bothTimes}>
          <AccessibleText
            prefix={t(dictionary.travel.time.expectedPrefix)}
            style={styles.time}
            testID="expTime"
          >
            {write(expectedTime)}
          </AccessibleText>
          <AccessibleText
            prefix={t(dictionary.travel.time.aimedPrefix)}
            typography="body__tertiary--strike"
            color="secondary"
            style={styles.time}
            testID="aimTime"
          >
            {write(aimedTime)}
          </AccessibleText>
        </View>
      );
  }
}

const styles = StyleSheet.create({
  bothTimes: { alignItems: 'flex-end' },
  // "ca." stands above the time in large letters.
  time: { textAlign: 'right' },
});
