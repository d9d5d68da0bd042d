/*
 * Lets the traveller pick an option such as "now" and, for the others, a date and time on wheels.
 * The choice lives in this sheet's state until the confirm button passes it to onSave and closes
 * the sheet. Wheels report when they start and stop turning, and the button waits for them, since
 * a wheel hands over its value only at rest.
 */
import { type Ref, useState } from 'react';
import { ScrollView, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { RadioSegments } from '@/ui/components/RadioSegments';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { DatePickerSheetTexts } from '../DatePickerSheetTexts';
import { DateTimeWheels } from './DateTimeWheels';

interface DatePickerSheetProps<Option extends string> {
  initialDate?: string;
  /** The first one holds unless another is selected. Only "now" has no time to choose. */
  options: { option: Option; text: string; selected?: boolean }[];
  /**
   * The date is filled in for "now" too: it is then the moment the sheet opened or that option was
   * picked.
   */
  onSave: (choice: { option: Option; date: string }) => void;
  /** Where the screen reader begins. */
  ref?: Ref<View>;
}

const getNow = () => new Date().toISOString();

/** Chooses a day and a time of day, as clocks in Norway show them. */
export function DatePickerSheet<Option extends string>({
  initialDate,
  options,
  onSave,
  ref,
}: DatePickerSheetProps<Option>) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { close } = useBottomSheetContext();
  // findIndex gives -1 when no option is selected, and Math.max turns that into 0, the first
  // option.
  const [activeIndex, setActiveIndex] = useState(() =>
    Math.max(
      options.findIndex(({ selected }) => selected),
      0,
    ),
  );
  // Undefined only if the options are empty or have shrunk below the active index.
  const option = options[activeIndex]?.option;
  const isNow = option === 'now';
  // "Now" may have been chosen long ago.
  const [date, setDate] = useState(() => (isNow ? undefined : initialDate) || getNow());
  // A count and not a flag, because several wheels can turn at once: with two turning it is 2, and
  // when one stops the button must stay disabled.
  const [spinningWheels, setSpinningWheels] = useState(0);

  // The animation is requested ahead of the state change that shows or hides the wheels.
  function choose(index: number) {
    animateNextChange();
    setActiveIndex(index);
    // Drops a time chosen earlier, so that switching from "now" to another option starts the
    // wheels at the present.
    if (options[index]?.option === 'now') setDate(getNow());
  }

  return (
    <BottomSheetContainer title={t(DatePickerSheetTexts.heading)} focusTitleOnLoad={false}>
      <KeyboardRoom style={styles.shrinkable}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.column, { paddingBottom: Math.max(bottom, theme.spacing.medium) }]}
        >
          <RadioSegments
            color={theme.color.interactive[2]}
            activeIndex={activeIndex}
            options={options.map(({ text }, index) => ({
              text,
              onPress: () => choose(index),
              ref: index === 0 ? ref : undefined,
            }))}
          />
          {isNow ? null : (
            <DateTimeWheels
              date={date}
              onChange={setDate}
              onSpin={(change) => setSpinningWheels((count) => count + change)}
            />
          )}
          <Button
            expanded
            text={t(dictionary.confirm)}
            rightIcon={{ svg: Confirm }}
            disabled={spinningWheels > 0}
            onPress={() => {
              // The sheet closes even when there is no option to save.
              if (option) onSave({ option, date });
              close();
            }}
            testID="searchButton"
          />
        </ScrollView>
      </KeyboardRoom>
    </BottomSheetContainer>
  );
}

/**
 * Lets the area become lower than its content, so that a tall sheet scrolls instead of
 * overflowing.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  shrinkable: { flexShrink: 1 },
  column: { gap: spacing.medium, paddingHorizontal: spacing.medium },
}));
