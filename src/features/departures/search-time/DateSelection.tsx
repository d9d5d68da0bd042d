import { useRef } from 'react';
import { View, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { formatToLongDateTime, isInThePast, isSameDay } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import type { SearchTime } from '@/domain/transit/callTypes';
import { DatePickerSheet } from '@/domain/transit/search-time/DatePickerSheet';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button, type ButtonProps } from '@/ui/components/Button';
import { type ContrastColor, StyleSheet } from '@/ui/theme';
import { ArrowLeft, ArrowRight } from '@/ui/theme/icons/navigation';
import { Date as DateIcon } from '@/ui/theme/icons/time';
import { useFontScale } from '@/ui/theme/useFontScale';
import { changeDay, toSearchTime } from './changeDay';

const LEAST_WIDTH_FOR_DAY_NAMES = 350;

const DepartureDateOptions = ['now', 'departure'] as const;

interface DateSelectionProps {
  searchTime: SearchTime;
  setSearchTime: (searchTime: SearchTime) => void;
  /** What the buttons stand on. */
  backgroundColor: ContrastColor;
}

const texts = DeparturesTexts.dateNavigation;

/** From when on departures are shown, with a step to the day before and after. */
export function DateSelection({ searchTime, setSearchTime, backgroundColor }: DateSelectionProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { open, onOpenFocusRef } = useBottomSheetContext();
  const fontScale = useFontScale();
  const { width } = useWindowDimensions();
  const hasRoomForDayNames = fontScale < 1.3 && width / fontScale >= LEAST_WIDTH_FOR_DAY_NAMES;
  const chosenTimeRef = useRef<View>(null);
  const isFirstDay = useClockReading(
    () => searchTime.option === 'now' || isSameDay(searchTime.date, new Date()),
  );
  const timeText = useClockReading(() =>
    searchTime.option === 'now' || isInThePast(searchTime.date)
      ? t(texts.departureNow)
      : t(texts.departureLater(`\n${formatToLongDateTime(searchTime.date, language)}`)),
  );
  const look = { type: 'small', mode: 'tertiary', backgroundColor } satisfies ButtonProps;

  const chooseTime = () =>
    open(
      () => (
        <DatePickerSheet
          initialDate={searchTime.date}
          options={DepartureDateOptions.map((option) => ({
            option,
            text: t(texts.options[option]),
            selected: option === searchTime.option,
          }))}
          onSave={({ option, date }) => setSearchTime(toSearchTime(option, date))}
          ref={onOpenFocusRef}
        />
      ),
      chosenTimeRef,
    );

  return (
    <View style={styles.row}>
      <Button
        {...look}
        text={hasRoomForDayNames ? t(texts.prevDay) : undefined}
        leftIcon={{ svg: ArrowLeft }}
        style={hasRoomForDayNames && styles.shrinkable}
        disabled={isFirstDay}
        onPress={() => setSearchTime(changeDay(searchTime, -1))}
        accessibilityLabel={t(texts.prevDay)}
        accessibilityHint={t(isFirstDay ? texts.a11yDisabled : texts.a11yPreviousDayHint)}
        testID="previousDayButton"
      />
      <Button
        {...look}
        text={timeText}
        rightIcon={{ svg: DateIcon }}
        style={!hasRoomForDayNames && styles.shrinkable}
        onPress={chooseTime}
        accessibilityHint={t(texts.a11yChangeDateHint)}
        ref={chosenTimeRef}
        testID="setDateButton"
      />
      <Button
        {...look}
        text={hasRoomForDayNames ? t(texts.nextDay) : undefined}
        rightIcon={{ svg: ArrowRight }}
        style={hasRoomForDayNames && styles.shrinkable}
        onPress={() => setSearchTime(changeDay(searchTime, 1))}
        accessibilityLabel={t(texts.nextDay)}
        accessibilityHint={t(texts.a11yNextDayHint)}
        testID="nextDayButton"
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The arrows stand above the edges of the cards, not the unseen edges of the buttons.
    marginHorizontal: -spacing.medium,
  },
  /** Takes more lines where room is short. */
  shrinkable: { flexShrink: 1 },
}));
