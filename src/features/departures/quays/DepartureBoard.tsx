import { type ReactNode, useEffect } from 'react';
import { SectionList, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { dictionary } from '@/core/translations/dictionary';
import type { Quay, SearchTime, StopPlacesMode } from '@/domain/transit/callTypes';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import { RefreshControl } from '@/platform/refreshControl';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { SectionSeparator } from '@/ui/components/sections/SectionSeparator';
import { type ContrastColor, StyleSheet } from '@/ui/theme';
import { EstimatedCallItem, type NavigateToDetails } from '../estimated-calls/EstimatedCallItem';
import { DateSelection } from '../search-time/DateSelection';
import { useDeparturesData } from '../useDeparturesData';
import { FavoriteToggle } from './FavoriteToggle';
import { hasFavorites } from './hasFavorites';
import { compareByLineNameAndDesc, getDeparturesForQuay } from './quayDepartures';
import { QuayFooter } from './QuayFooter';
import { QuayHeader } from './QuayHeader';
import { useFoldedQuays } from './useFoldedQuays';

/** What the views of one and of many quays have in common. */
export interface DepartureViewProps {
  searchTime: SearchTime;
  setSearchTime: (searchTime: SearchTime) => void;
  showOnlyFavorites: boolean;
  setShowOnlyFavorites: (isOn: boolean) => void;
  /** Whether the view is in front. */
  isFocused: boolean;
  mode: StopPlacesMode;
  navigateToDetails?: NavigateToDetails;
  addedFavoritesVisibleOnDashboard?: boolean;
  /** What the view stands on. */
  backgroundColor: ContrastColor;
  testID?: string;
}

interface DepartureBoardProps extends DepartureViewProps {
  quays: Quay[];
  limitPerQuay: number;
  /** Shows fewer than are loaded. */
  departuresPerQuay?: number;
  /** Leads to one quay alone, from among the others. */
  navigateToQuay?: (quay: Quay) => void;
  /** The favourites at these quays can be shown alone. */
  quaysWithFavorites: Quay[];
  showTimeNavigation?: boolean;
  /** Above the departures. */
  children?: ReactNode;
}

/** A card of departures for each quay, in one list that draws only the rows in sight. */
export function DepartureBoard({
  quays,
  limitPerQuay,
  departuresPerQuay,
  navigateToQuay,
  quaysWithFavorites,
  showTimeNavigation = true,
  children,
  searchTime,
  setSearchTime,
  showOnlyFavorites: isFilterOn,
  setShowOnlyFavorites,
  isFocused,
  mode,
  navigateToDetails,
  addedFavoritesVisibleOnDashboard = false,
  backgroundColor,
  testID,
}: DepartureBoardProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { favoriteDepartures } = useFavoritesContext();
  const canFilter = hasFavorites(favoriteDepartures, quaysWithFavorites);
  const showOnlyFavorites = isFilterOn && canFilter;
  const startTime = searchTime.option === 'now' ? undefined : searchTime.date;

  const { state, forceRefresh } = useDeparturesData(
    quays.map(({ id }) => id),
    limitPerQuay,
    showOnlyFavorites,
    isFocused,
    mode,
    startTime,
  );
  const { data, error, isLoading } = state;

  // Without favourites the filter is turned off, or it would be on again as soon as there is a new favourite.
  useEffect(() => {
    if (!canFilter) setShowOnlyFavorites(false);
  }, [canFilter, setShowOnlyFavorites]);

  const quaysWithNothingToShow =
    navigateToQuay && showOnlyFavorites
      ? quays.filter((quay) => !hasFavorites(favoriteDepartures, [quay])).map(({ id }) => id)
      : [];
  const { isFolded, turn } = useFoldedQuays(quaysWithNothingToShow);

  const sections = quays.map((quay, index) => {
    const departures = getDeparturesForQuay(data, quay);
    if (mode === 'Favourite') departures.sort((a, b) => compareByLineNameAndDesc(t, a, b));
    const hasMore = !!departuresPerQuay && departures.length > departuresPerQuay;
    const { noDepartures, noDeparturesForFavorites, message } = DeparturesTexts;
    const remarks = [
      data && !isLoading && departures.length === 0
        ? t(showOnlyFavorites ? noDeparturesForFavorites : noDepartures)
        : '',
      error && !isLoading ? t(message.noData) : '',
    ].filter(Boolean);
    const onPressMore =
      navigateToQuay && (mode !== 'Favourite' || hasMore) ? () => navigateToQuay(quay) : undefined;
    return {
      quay,
      remarks,
      onPressMore,
      hasFooter: isLoading || remarks.length > 0 || !!onPressMore,
      data: isFolded(quay.id) ? [] : departures.slice(0, departuresPerQuay),
      testID: navigateToQuay ? `quaySection${index}` : 'quaySection',
    };
  });

  return (
    <SectionList
      sections={sections}
      keyExtractor={({ serviceJourney, stopPositionInPattern }) => serviceJourney.id + stopPositionInPattern}
      stickySectionHeadersEnabled={false}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={forceRefresh} testID="isLoading" />}
      ListHeaderComponent={
        <View style={styles.controls}>
          {error ? (
            <MessageInfoBox
              type="error"
              message={t(DeparturesTexts.message.resultFailed)}
              onPressConfig={{ text: t(dictionary.retry), action: forceRefresh }}
            />
          ) : null}
          {children}
          {mode === 'Departure' && canFilter ? (
            <FavoriteToggle enabled={showOnlyFavorites} setEnabled={setShowOnlyFavorites} />
          ) : null}
          {mode === 'Departure' && showTimeNavigation ? (
            <DateSelection
              searchTime={searchTime}
              setSearchTime={setSearchTime}
              backgroundColor={backgroundColor}
            />
          ) : null}
        </View>
      }
      renderSectionHeader={({ section }) => (
        <QuayHeader
          quay={section.quay}
          isFolded={isFolded(section.quay.id)}
          onPress={() => turn(section.quay.id)}
          searchDate={startTime}
          testID={section.testID}
        />
      )}
      renderItem={({ item, index, section }) => (
        <>
          <SectionSeparator />
          <EstimatedCallItem
            departure={item}
            quay={section.quay}
            mode={mode}
            addedFavoritesVisibleOnDashboard={addedFavoritesVisibleOnDashboard}
            navigateToDetails={navigateToDetails}
            radius={index === section.data.length - 1 && !section.hasFooter ? 'bottom' : undefined}
          />
        </>
      )}
      renderSectionFooter={({ section }) =>
        isFolded(section.quay.id) ? null : (
          <QuayFooter
            remarks={section.remarks}
            isLoading={isLoading}
            onPressMore={section.onPressMore}
            testID={section.testID}
          />
        )
      }
      initialNumToRender={14}
      windowSize={5}
      style={styles.list}
      contentContainerStyle={styles.content}
      testID={testID}
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  list: { flex: 1 },
  content: { paddingHorizontal: spacing.medium },
  controls: { marginTop: spacing.small, gap: spacing.small },
}));
