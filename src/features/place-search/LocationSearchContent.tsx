import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { usePersistedBoolState } from '@/core/preferences/usePersistedBoolState';
import { storage } from '@/core/storage/storage';
import { useTranslation } from '@/core/translations/commons';
import { useDebounce } from '@/core/utils/useDebounce';
import { FavoriteChips, type FavoriteChipType, toLocation } from '@/features/favorites/FavoriteChips';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import { isAwaitingPlaces } from '@/features/location/geocoderReducer';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { useSearchHistoryContext } from '@/features/location/SearchHistoryContext';
import { useGeocoder } from '@/features/location/useGeocoder';
import type { LocationSearchValue } from '@/features/location/useLocationSearchValue';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { ScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { CheckboxWithLabel } from '@/ui/components/CheckboxWithLabel';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { Spinner } from '@/ui/components/Spinner';
import { useDelayGate } from '@/ui/components/useDelayGate';
import { StyleSheet } from '@/ui/theme';
import { type LocationSearchResult, filterPreviousLocations } from './filterPreviousLocations';
import { JourneyHistory } from './JourneyHistory';
import { LocationResults } from './LocationResults';
import { LocationSearchTexts } from './LocationSearchTexts';
import { translateErrorType } from './translateErrorType';

const TYPING_PAUSE_MS = 200;
/** What takes less than this would only flicker. */
const SHORT_WAIT_MS = 300;

interface LocationSearchContentProps {
  label: string;
  placeholder?: string;
  defaultText?: string;
  favoriteChipTypes?: readonly FavoriteChipType[];
  onSelect: (value: LocationSearchValue) => void;
  onMapSelection?: () => void;
  onAddFavoritePlace?: () => void;
  /** Only stops that the operator itself sells tickets for. */
  onlyLocalTariffZoneAuthority?: boolean;
  includeHistory?: boolean;
  includeJourneyHistory?: boolean;
  /** Until the traveller has chosen. */
  onlyStopPlacesCheckboxInitialState?: boolean;
}

/** A field to search places with; the places and journeys used last until something is typed. */
export function LocationSearchContent({
  label,
  placeholder,
  defaultText = '',
  favoriteChipTypes,
  onSelect,
  onMapSelection,
  onAddFavoritePlace,
  onlyLocalTariffZoneAuthority = false,
  includeHistory = true,
  includeJourneyHistory = false,
  onlyStopPlacesCheckboxInitialState = false,
}: LocationSearchContentProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const { isOnlyStopPlacesCheckboxEnabled } = useFeatureTogglesContext();
  const { favorites } = useFavoritesContext();
  const { history, addSearchEntry } = useSearchHistoryContext();
  const { location: position } = useGeolocationContext();
  const onlyStopPlaces = useOnlyStopPlaces(onlyStopPlacesCheckboxInitialState);

  const [text, setText] = useState(defaultText);
  const searchText = useDebounce(text, TYPING_PAUSE_MS);
  const search = useGeocoder(
    searchText,
    position?.coordinates,
    onlyLocalTariffZoneAuthority,
    onlyStopPlaces.isChecked,
  );
  const { locations, error } = search;
  const isAwaited = isAwaitingPlaces(searchText, search);
  const isLate = useDelayGate(SHORT_WAIT_MS, isAwaited);
  const previousLocations = filterPreviousLocations(
    searchText,
    history,
    favorites,
    onlyLocalTariffZoneAuthority,
  );

  // Stays when the error has gone, so that the next one of the same kind is not read aloud again.
  const [message, setMessage] = useState<string>();
  const errorMessage = error && translateErrorType(error, t);
  if (errorMessage && errorMessage !== message) setMessage(errorMessage);

  function changeText(newText: string) {
    if (!newText !== !text) animateNextChange();
    setText(newText);
  }

  function selectResult(result: LocationSearchResult) {
    const { location, favoriteInfo } = result;
    if (favoriteInfo) return onSelect(toLocation({ ...favoriteInfo, location }));
    void addSearchEntry(location);
    onSelect({ ...location, resultType: 'search' });
  }

  function renderResults() {
    if (!text) {
      return (
        <>
          {includeJourneyHistory ? (
            <JourneyHistory onSelect={(journeyData) => onSelect({ resultType: 'journey', journeyData })} />
          ) : null}
          {includeHistory && previousLocations.length > 0 ? (
            <LocationResults
              title={t(LocationSearchTexts.results.previousResults.heading)}
              locations={previousLocations}
              onSelect={selectResult}
              testIDItemPrefix="previousResultItem"
            />
          ) : null}
        </>
      );
    }
    if (locations?.length) {
      return (
        <LocationResults
          title={t(LocationSearchTexts.results.searchResults.heading)}
          locations={locations.map((location) => ({ location }))}
          onSelect={selectResult}
          testIDItemPrefix="locationSearchItem"
        />
      );
    }
    if (isAwaited) return isLate ? <Spinner size="large" /> : null;
    if (error || !locations) return null;
    return <MessageInfoBox type="info" message={t(LocationSearchTexts.messages.emptyResult)} />;
  }

  return (
    <View style={styles.page}>
      <ScreenReaderAnnouncement message={message} />
      <View style={styles.header}>
        <Section style={styles.inset}>
          <TextInputSectionItem
            label={label}
            value={text}
            onChangeText={changeText}
            placeholder={placeholder}
            showClear={!!text}
            onClear={() => changeText('')}
            autoCorrect={false}
            autoComplete="off"
            autoFocus={!isScreenReaderEnabled}
            testID="locationSearchInput"
          />
        </Section>
        {text ? null : (
          <FavoriteChips
            onSelectLocation={onSelect}
            onMapSelection={onMapSelection}
            onAddFavoritePlace={onAddFavoritePlace}
            chipTypes={favoriteChipTypes}
            style={styles.insetContent}
          />
        )}
        {isOnlyStopPlacesCheckboxEnabled ? (
          <CheckboxWithLabel
            label={t(LocationSearchTexts.onlyStopPlacesCheckbox)}
            checked={onlyStopPlaces.isChecked}
            onPress={onlyStopPlaces.choose}
            style={styles.inset}
          />
        ) : null}
      </View>
      {errorMessage ? <MessageInfoBox type="warning" message={errorMessage} style={styles.message} /> : null}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.results}
        testID="historyAndResultsScrollView"
      >
        {renderResults()}
      </ScrollView>
    </View>
  );
}

/** One choice for all searches; it only counts where the traveller can change it. */
function useOnlyStopPlaces(initialState: boolean) {
  const { isOnlyStopPlacesCheckboxEnabled } = useFeatureTogglesContext();
  const { logEvent } = useAnalyticsContext();
  const [isChecked, setIsChecked] = usePersistedBoolState(
    storage,
    '@ORV_only_stop_places_checkbox',
    initialState,
  );
  return {
    isChecked: isOnlyStopPlacesCheckboxEnabled ? isChecked : initialState,
    choose(checked: boolean) {
      setIsChecked(checked);
      logEvent('Location search', 'Only stop places checkbox pressed', { checked });
    },
  };
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.neutral[1].background },
  header: {
    paddingBottom: spacing.medium,
    gap: spacing.medium,
    backgroundColor: color.background.accent[0].background,
  },
  inset: { marginHorizontal: spacing.medium },
  insetContent: { paddingHorizontal: spacing.medium },
  message: { margin: spacing.medium, marginBottom: 0 },
  results: { padding: spacing.medium, gap: spacing.medium },
}));
