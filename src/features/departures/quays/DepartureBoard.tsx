import { type ReactNode, useEffect } from 'react';
import { FlatList, View } from 'react-native';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import { RefreshControl } from '@/platform/refreshControl';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { type ContrastColor, StyleSheet } from '@/ui/theme';
import type { NavigateToDetails } from '../estimated-calls/EstimatedCallList';
import { DateSelection } from '../search-time/DateSelection';
import type { Quay, SearchTime, StopPlacesMode } from '../types';
import { useDeparturesData } from '../useDeparturesData';
import { FavoriteToggle } from './FavoriteToggle';
import { QuaySection } from './QuaySection';
import { hasFavorites } from './hasFavorites';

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
  navigateToQuay?: (quay: Quay) => void;
  /** The favourites at these quays can be shown alone. */
  quaysWithFavorites: Quay[];
  showTimeNavigation?: boolean;
  /** Above the departures. */
  children?: ReactNode;
}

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
  addedFavoritesVisibleOnDashboard,
  backgroundColor,
  testID,
}: DepartureBoardProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { favoriteDepartures } = useFavoritesContext();
  const canFilter = hasFavorites(
    favoriteDepartures,
    quaysWithFavorites.map(({ id }) => id),
  );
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

  // It would come back on by itself with the next favourite.
  useEffect(() => {
    if (!canFilter) setShowOnlyFavorites(false);
  }, [canFilter, setShowOnlyFavorites]);

  return (
    <FlatList
      data={quays}
      keyExtractor={({ id }) => id}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={forceRefresh} testID="isLoading" />}
      ListHeaderComponent={
        <View style={styles.header}>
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
      renderItem={({ item, index }) => (
        <QuaySection
          quay={item}
          data={data}
          departuresPerQuay={departuresPerQuay}
          isLoading={isLoading}
          didLoadingDataFail={!!error}
          navigateToQuay={navigateToQuay}
          navigateToDetails={navigateToDetails}
          showOnlyFavorites={showOnlyFavorites}
          addedFavoritesVisibleOnDashboard={addedFavoritesVisibleOnDashboard}
          searchDate={startTime}
          mode={mode}
          testID={navigateToQuay ? `quaySection${index}` : 'quaySection'}
        />
      )}
      style={styles.list}
      testID={testID}
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  list: { flex: 1 },
  header: { marginHorizontal: spacing.medium, gap: spacing.small },
}));
