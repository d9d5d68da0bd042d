/*
 * Splits a date into day, hour and minute, shows each on a Wheel, and puts them together again
 * when one of them changes. It holds no date of its own: change sends a new ISO string to
 * onChange, and the wheels move once the parent passes it back as date. Days are whole numbers
 * counted from the epoch on the Oslo clock, so the day wheel's index is a distance from firstDay.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { translation, useTranslation } from '@/core/translations/commons';
import { formatToShortSimpleDate, formatToWeekday, parseDate } from '@/core/utils/dates';
import { fromOsloClock, toOsloClock } from '@/core/utils/osloClock';
import { ONE_HOUR_MS, ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { StyleSheet } from '@/ui/theme';
import { Wheel } from './Wheel';

const ONE_DAY_MS = 24 * ONE_HOUR_MS;
/**
 * Counts the first day, so the last one is 365 days after it.
 */
const DAYS_TO_CHOOSE_FROM = 366;

const toTwoDigits = (number: number) => `${number}`.padStart(2, '0');

/**
 * Clock is a Date whose milliseconds are counted as Oslo wall time. 25 hours after the epoch gives
 * 25 / 24, rounded down to day 1.
 */
const toDay = (clock: Date) => Math.floor(+clock / ONE_DAY_MS);

const texts = {
  day: translation('Dag', 'Day', 'Dag'),
  hour: translation('Time', 'Hour', 'Time'),
  minute: translation('Minutt', 'Minute', 'Minutt'),
};

interface DateTimeWheelsProps {
  date: string;
  onChange: (date: string) => void;
  /** Gets 1 when a wheel begins to turn and -1 when it stands still again. */
  onSpin: (change: 1 | -1) => void;
}

/** The day, the hour and the minute, as clocks in Norway show them on that day, wherever the phone is. */
export function DateTimeWheels({ date, onChange, onSpin }: DateTimeWheelsProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const clock = toOsloClock(parseDate(date));
  const day = toDay(clock);
  const hour = clock.getHours();
  const minute = clock.getMinutes();
  // Kept in state so that the rows don't shift under the traveller as the date changes. A date
  // before today becomes the first row: with today 20000 and the date on 19998, firstDay is 19998
  // and the index 0, not -2.
  const [firstDay] = useState(() => Math.min(day, toDay(toOsloClock(new Date()))));

  /** Only what changes. The seconds go: travellers choose whole minutes. */
  const change = (choice: { days?: number; hours?: number; minutes?: number }) => {
    // Defaults replace only undefined, so hour 0 or minute 0 is kept as a choice.
    const { days = day, hours = hour, minutes = minute } = choice;
    const time = new Date(days * ONE_DAY_MS + hours * ONE_HOUR_MS + minutes * ONE_MINUTE_MS);
    onChange(fromOsloClock(time).toISOString());
  };

  function getDayText(index: number) {
    // The half day added gives noon, far from both midnights, so an hour's shift for summer time
    // can't move the label to a neighbouring date.
    const noon = fromOsloClock(new Date((firstDay + index + 0.5) * ONE_DAY_MS));
    return `${formatToWeekday(noon, language, 'EEE')} ${formatToShortSimpleDate(noon, language)}`;
  }

  // Order matters: the band comes first and lies behind the text, the veils come last and lie over
  // it. None of them takes touches, so drags reach the wheels.
  return (
    <View style={styles.wheels}>
      <View pointerEvents="none" style={styles.band} />
      <View style={styles.day}>
        <Wheel
          label={t(texts.day)}
          count={DAYS_TO_CHOOSE_FROM}
          getText={getDayText}
          selectedIndex={day - firstDay}
          onSelect={(index) => change({ days: firstDay + index })}
          onSpin={onSpin}
        />
      </View>
      <View style={styles.number}>
        <Wheel
          label={t(texts.hour)}
          count={24}
          getText={toTwoDigits}
          selectedIndex={hour}
          onSelect={(hours) => change({ hours })}
          onSpin={onSpin}
        />
      </View>
      <View style={styles.number}>
        <Wheel
          label={t(texts.minute)}
          count={60}
          getText={toTwoDigits}
          selectedIndex={minute}
          onSelect={(minutes) => change({ minutes })}
          onSpin={onSpin}
        />
      </View>
      <View pointerEvents="none" style={[styles.veil, styles.above]} />
      <View pointerEvents="none" style={[styles.veil, styles.below]} />
    </View>
  );
}

/**
 * Five rows fill the height, 20% each. Thus 40% is two rows: the band keeps the middle one, and
 * each veil covers the two above or below.
 */
const useStyles = StyleSheet.createThemeHook(({ border, color }) => ({
  wheels: { flexDirection: 'row' },
  /** Behind the middle one of the five rows. */
  band: {
    position: 'absolute',
    top: '40%',
    bottom: '40%',
    left: 0,
    right: 0,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[2].background,
  },
  /** Over the rows beside it. */
  veil: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: '40%',
    backgroundColor: color.background.neutral[1].background,
    opacity: 0.4,
  },
  above: { top: 0 },
  below: { bottom: 0 },
  day: { flex: 3 },
  number: { flex: 1 },
}));
