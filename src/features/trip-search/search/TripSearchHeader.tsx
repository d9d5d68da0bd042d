/*
 * Shows the two places of a trip search above a button for the time and, where filters are
 * enabled, one for the filters. The values come in as props, and changes go back to the owner: a
 * saved time through `onSearchTimeChange`, a press on the filter button through
 * `filters.openBottomSheet`. The time is picked in a bottom sheet that is opened from here.
 */
import { type ComponentProps, type Ref, type RefObject, useRef } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { useClockReading } from '@/core/utils/useClockReading';
import { DatePickerSheet } from '@/domain/transit/search-time/DatePickerSheet';
import type { SearchTime } from '@/domain/transit/tripTypes';
import { TripPlaceFields } from '@/features/place-search/TripPlaceFields';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Filter } from '@/ui/theme/icons/actions';
import { Time } from '@/ui/theme/icons/time';
import { areDefaultFiltersSelected } from '../filters/filtersSelection';
import type { TravelSearchFiltersState } from '../filters/useTravelSearchFiltersState';
import { TripDateOptions, getSearchTimeLabel } from './searchTime';

/**
 * Takes the props of the place fields, except that the route name is fixed in here and `focusRef`
 * is typed anew as the ref of a plain view.
 */
type TripSearchHeaderProps = Omit<ComponentProps<typeof TripPlaceFields>, 'callerRouteName' | 'focusRef'> & {
  searchTime: SearchTime;
  onSearchTimeChange: (searchTime: SearchTime) => void;
  timeOfLastSearch: string;
  filters: TravelSearchFiltersState;
  filterButtonRef: RefObject<View | null>;
  focusRef: Ref<View>;
};

/** What the search is for: the places, the time and the filters. */
export function TripSearchHeader({
  searchTime,
  onSearchTimeChange,
  timeOfLastSearch,
  filters,
  filterButtonRef,
  focusRef,
  ...places
}: TripSearchHeaderProps) {
  const { t, language } = useTranslation();
  const { color } = useThemeContext().theme;
  const styles = useStyles();
  const { open, onOpenFocusRef } = useBottomSheetContext();
  const timeButtonRef = useRef<View>(null);
  // With the option "now" the label shows `timeOfLastSearch`; with the other options it shows the
  // date of `searchTime` itself.
  const timeLabel = useClockReading(() => getSearchTimeLabel(searchTime, timeOfLastSearch, t, language));
  // A button carries the colour only when its choice differs from the default; undefined leaves
  // the icon without one.
  const markChanged = (isChanged: boolean) => (isChanged ? color.status.valid.primary : undefined);

  // The options are built anew from `searchTime` when the sheet is drawn, so the one marked as
  // selected is the one in force. The ref of the time button goes along with the sheet, and has to
  // stay attached to that button.
  const openSearchTimeSheet = () =>
    open(
      () => (
        <DatePickerSheet
          ref={onOpenFocusRef}
          initialDate={searchTime.date}
          options={TripDateOptions.map((option) => ({
            option,
            text: t(TripSearchTexts.dateInput.options[option]),
            selected: option === searchTime.option,
          }))}
          onSave={onSearchTimeChange}
        />
      ),
      timeButtonRef,
    );

  return (
    <View style={styles.header}>
      <TripPlaceFields {...places} focusRef={focusRef} callerRouteName="Dashboard_TripSearchScreen" />
      <View style={styles.buttons}>
        <Button
          {...accessibilityProps({ role: 'button', hint: t(TripSearchTexts.dateInput.a11yHint) })}
          ref={timeButtonRef}
          expanded
          type="small"
          interactiveColor={color.interactive[1]}
          text={timeLabel}
          rightIcon={{ svg: Time, notificationColor: markChanged(searchTime.option !== 'now') }}
          onPress={openSearchTimeSheet}
          style={styles.timeButton}
          testID="dashboardDateTimePicker"
        />
        {filters.enabled ? (
          <Button
            {...accessibilityProps({ role: 'button', hint: t(TripSearchTexts.filterButton.a11yHint) })}
            ref={filterButtonRef}
            type="small"
            interactiveColor={color.interactive[1]}
            text={t(TripSearchTexts.filterButton.text)}
            rightIcon={{
              svg: Filter,
              notificationColor: markChanged(
                !areDefaultFiltersSelected(filters.filtersSelection.transportModes),
              ),
            }}
            onPress={filters.openBottomSheet}
            testID="filterButton"
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * The time button grows to fill its line but never gets below 55% of it. In a row of 300 it keeps
 * at least 165, and the filter button moves to the next line if it does not fit in the other 135
 * less the gap. Without a filter button the time button takes the whole line.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  header: { gap: spacing.medium, paddingHorizontal: spacing.medium },
  /** Large letters need a line for each button. */
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.medium },
  timeButton: { flex: 1, minWidth: '55%' },
}));
