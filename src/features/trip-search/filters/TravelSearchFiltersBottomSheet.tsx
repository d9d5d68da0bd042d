/*
 * Lets the traveller edit a draft of the filters in a bottom sheet. The selection passed in seeds
 * three pieces of state, and each control changes only its own piece. The confirm button runs
 * `use`, which puts the pieces together again, gives them to `onSave`, passes them to the filters
 * context if the checkbox is ticked, and closes the sheet. `onSave` and `setFilters` are called
 * from nowhere else, so closing the sheet in another way leaves the old selection in force.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { Checkbox } from '@/ui/components/Checkbox';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { useFiltersContext } from '../FiltersContext';
import type { FiltersSelection } from './filtersSelection';
import { TransportModeToggles } from './TransportModeToggles';
import { TravelSearchPreference } from './TravelSearchPreference';

interface TravelSearchFiltersBottomSheetProps {
  /**
   * Read only as the starting value of the state below. A new value that arrives while the sheet
   * is mounted does not change the draft.
   */
  filtersSelection: FiltersSelection;
  /**
   * Gets the whole selection, not just what changed, so the receiver can replace its own with it.
   */
  onSave: (selection: FiltersSelection) => void;
}

const texts = TripSearchTexts.filters.bottomSheet;

/** Nothing that is changed here counts before the traveller says "Use". */
export function TravelSearchFiltersBottomSheet({
  filtersSelection,
  onSave,
}: TravelSearchFiltersBottomSheetProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { close } = useBottomSheetContext();
  const { setFilters } = useFiltersContext();
  const { isFlexibleTransportEnabled } = useFeatureTogglesContext();
  const [transportModes, setTransportModes] = useState(filtersSelection.transportModes);
  const [flexibleTransport, setFlexibleTransport] = useState(filtersSelection.flexibleTransport);
  // The fallback lets the rendering map over the list without a check. It also means that a saved
  // selection holds an empty list where there was none, and `getInitialSelection` takes an empty
  // list as a stored choice, since `??` replaces only null and undefined.
  const [preferences, setPreferences] = useState(filtersSelection.travelSearchPreferences ?? []);
  // Off whenever the sheet is mounted anew. It decides whether the selection goes beyond this
  // screen, and is not part of the selection itself.
  const [isKept, setIsKept] = useState(false);

  // Without an id each mode gets the new value, with one only the mode that matches. With bus and
  // rail both on, `selectModes(false, 'rail')` copies rail with `selected` false and leaves the
  // bus object as it is. A missing list stays missing.
  const selectModes = (selected: boolean, id?: string) =>
    setTransportModes((modes) =>
      modes?.map((mode) => (id === undefined || id === mode.id ? { ...mode, selected } : mode)),
    );

  function use() {
    // `flexibleTransport` is included even when the feature toggle hides its switch, so a choice
    // made earlier is carried along unchanged.
    const selection = { transportModes, flexibleTransport, travelSearchPreferences: preferences };
    onSave(selection);
    // The promise is not awaited: the sheet closes at once, whether or not storing has finished.
    if (isKept) void setFilters(selection);
    close();
  }

  // Preferences are matched by `type`, both as key and when one is replaced, so two of the same
  // type would change together. The row for keeping the filters is one checkbox to a screen
  // reader: the outer element carries role, label and state, and the inner `Checkbox` is hidden so
  // that it is not met twice.
  return (
    <BottomSheetContainer title={t(texts.heading)} maxHeightValue={0.9}>
      <ScrollView testID="filterView" style={styles.scrollArea}>
        <View style={styles.content}>
          {transportModes ? (
            <View style={styles.modes}>
              <ThemeText typography="body__primary--bold" {...accessibilityProps({ role: 'header' })}>
                {t(texts.modes.heading)}
              </ThemeText>
              <TransportModeToggles options={transportModes} onSelect={selectModes} />
            </View>
          ) : null}
          {isFlexibleTransportEnabled && flexibleTransport ? (
            <Section>
              <ToggleSectionItem
                text={getTextForLanguage(flexibleTransport.title, language) ?? ''}
                subtext={getTextForLanguage(flexibleTransport.description, language)}
                label={flexibleTransport.label}
                value={flexibleTransport.enabled}
                onValueChange={(enabled) => setFlexibleTransport({ ...flexibleTransport, enabled })}
                testID="flexibleTransportToggle"
              />
            </Section>
          ) : null}
          {preferences.map((preference) => (
            <TravelSearchPreference
              key={preference.type}
              preference={preference}
              onPreferenceChange={(changed) =>
                setPreferences((held) => held.map((one) => (one.type === changed.type ? changed : one)))
              }
            />
          ))}
          <PressableOpacity
            {...accessibilityProps({
              isGrouped: true,
              role: 'checkbox',
              label: t(texts.saveFilters.a11yHint[isKept ? 'notSave' : 'save']),
              state: { checked: isKept },
            })}
            onPress={() => setIsKept(!isKept)}
            style={styles.keep}
            testID="saveFilter"
          >
            <Checkbox checked={isKept} accessibility={accessibilityProps({ isHidden: true })} />
            <ThemeText style={styles.keepText}>{t(texts.saveFilters.text)}</ThemeText>
          </PressableOpacity>
        </View>
      </ScrollView>
      <FullScreenFooter>
        <Button
          expanded
          text={t(texts.use)}
          rightIcon={{ svg: Confirm }}
          onPress={use}
          style={styles.use}
          testID="confirmButton"
        />
      </FullScreenFooter>
    </BottomSheetContainer>
  );
}

/**
 * `flexShrink` lets the scroll area give up height when the sheet reaches its limit, so that the
 * list scrolls and the footer with the button keeps its room.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  scrollArea: { flexShrink: 1 },
  content: { gap: spacing.large, paddingHorizontal: spacing.medium, paddingBottom: spacing.medium },
  modes: { gap: spacing.small },
  keep: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, paddingVertical: spacing.medium },
  keepText: { flex: 1 },
  use: { marginTop: spacing.medium },
}));
