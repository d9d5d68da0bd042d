/*
 * Puts the trip search together: places, time and filters feed two queries, one for transit trips
 * and one for trips without transit, and their answers fill a single list with header and footer.
 * Changing the time, the places or the filters changes the input of both queries. A few flags
 * derived from the search state and the number of trips decide which parts are drawn. Pressing a
 * trip in either list leads to the details screen, and going back depends on whether another
 * screen asked for the search.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type RefObject, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { openRoute, returnToRoute } from '@/core/navigation/openRoute';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import type { SearchTime, TripPattern } from '@/domain/transit/tripTypes';
import { isValidTripLocations } from '@/features/location/location';
import { usePopOverContext } from '@/features/messages/pop-over/PopOverContext';
import { RefreshControl } from '@/platform/refreshControl';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { CityZoneMessage } from './city-zone/CityZoneMessage';
import { SelectedFiltersButtons } from './filters/SelectedFiltersButtons';
import { useTravelSearchFiltersState } from './filters/useTravelSearchFiltersState';
import { LoadMoreButton } from './results/LoadMoreButton';
import { NonTransitResults } from './results/NonTransitResults';
import { Results } from './results/Results';
import { TripMessages } from './results/TripMessages';
import { computeNoResultReasons } from './search/computeNoResultReasons';
import { TripSearchHeader } from './search/TripSearchHeader';
import { useNonTransitTripsQuery } from './search/useNonTransitTripsQuery';
import { useSearchAnnouncement } from './search/useSearchAnnouncement';
import { useTripSearchPlaces } from './search/useTripSearchPlaces';
import { useTripsQuery } from './search/useTripsQuery';

/**
 * Android keeps the refresh control enabled even out of sight, and shows it as refreshing while a
 * search runs with no trips listed. Elsewhere it is enabled only in sight, and its refreshing flag
 * stays false.
 */
const isAndroid = Platform.OS === 'android';

export function Dashboard_TripSearchScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  const isInSight = useIsFocusedAndActive();

  const { from, to, refreshPosition, setCurrentLocationOrRequest, swap } = useTripSearchPlaces();
  // The initializer is a function so that the clock is read once, on the first render, and not
  // again on each redraw.
  const [searchTime, setSearchTime] = useState<SearchTime>(() => ({
    option: 'now',
    date: new Date().toISOString(),
  }));
  // Shared on purpose: the header receives it for the filter button, the filter state as
  // onCloseFocusRef, and the pop-over points at it after a dismissal.
  const filterButtonRef = useRef<View>(null);
  const filters = useTravelSearchFiltersState({ onCloseFocusRef: filterButtonRef });

  const { tripPatterns, timeOfLastSearch, loadMore, searchState, error } = useTripsQuery(
    from,
    to,
    searchTime,
    filters.filtersSelection,
  );
  // Takes the same places, time and filters as the query above, so both lists answer the same
  // search.
  const { nonTransitTrips } = useNonTransitTripsQuery(from, to, searchTime, filters.filtersSelection);
  useSearchAnnouncement(searchState);

  const isSearching = searchState === 'searching';
  const hasTrips = tripPatterns.length > 0;
  // The search state alone is not enough: as long as trips are listed, the result doesn't count as
  // empty.
  const isEmptyResult = searchState === 'search-empty-result' && !hasTrips;
  // True as soon as there is one trip, even if a search is still running.
  const isFinished = hasTrips || isEmptyResult;
  // TypeScript also narrows both places through this constant, which lets the city zone message
  // below take them as defined.
  const hasPlaces = !!from && !!to;

  // The position is asked for again without waiting for it. A search for now moves to the present
  // time, while a chosen time, say 08:00, stays 08:00 and is only copied.
  function refresh() {
    refreshPosition();
    // A new record is a new search.
    setSearchTime(
      searchTime.option === 'now' ? { option: 'now', date: new Date().toISOString() } : { ...searchTime },
    );
  }

  function openDetails(tripPattern: TripPattern, analyticsMetadata: Record<string, unknown>) {
    logEvent('Trip search', 'Trip details opened', analyticsMetadata);
    openRoute('Dashboard_TripDetailsScreen', { tripPattern });
  }

  const goBack = useGoBack();
  const dismissFlexibleTransport = useDismissFlexibleTransport(filters, filterButtonRef);
  const { isFlexibleTransportEnabled } = useFeatureTogglesContext();
  const isOnDemandWanted =
    isFlexibleTransportEnabled && !!filters.filtersSelection?.flexibleTransport?.enabled;

  // Without both places the list gets no trips, no empty state and no error; the text about the
  // missing location stands in its header instead. The message about transport on demand waits for
  // a finished search without an error, and the trips without transit wait for a finished search.
  // The footer offers more trips only for valid places and no error, so an error leaves at most
  // the spacer there.
  return (
    <FullScreenView
      headerProps={{
        title: t(TripSearchTexts.header.title),
        leftButton: { type: 'back', onPress: goBack },
        rightButton: { type: 'chat' },
      }}
      parallaxContent={(focusRef) => (
        <TripSearchHeader
          focusRef={focusRef}
          from={from}
          to={to}
          onPressPosition={() => void setCurrentLocationOrRequest()}
          onPressSwap={swap}
          searchTime={searchTime}
          onSearchTimeChange={setSearchTime}
          timeOfLastSearch={timeOfLastSearch}
          filters={filters}
          filterButtonRef={filterButtonRef}
        />
      )}
      refreshControl={
        <RefreshControl
          enabled={isInSight || isAndroid}
          refreshing={isAndroid && isSearching && !hasTrips}
          onRefresh={refresh}
        />
      }
      renderList={(scrollProps) => (
        <Results
          scrollProps={scrollProps}
          tripPatterns={hasPlaces ? tripPatterns : []}
          isEmptyResult={hasPlaces && isEmptyResult}
          resultReasons={computeNoResultReasons(t, searchTime, from, to)}
          errorType={hasPlaces ? error : undefined}
          searchTime={searchTime}
          anyFiltersApplied={filters.enabled && filters.anyFiltersApplied}
          onDetailsPressed={(tripPattern, resultIndex) => openDetails(tripPattern, { resultIndex })}
          header={
            <>
              {hasPlaces ? null : (
                <ThemeText color="secondary" style={styles.missingLocation} testID="missingLocation">
                  {t(TripSearchTexts.searchState.noResultReason.MissingLocation)}
                </ThemeText>
              )}
              <View style={styles.extras}>
                <TripMessages tripPatterns={tripPatterns} />
                {hasPlaces && filters.enabled ? <SelectedFiltersButtons {...filters} /> : null}
                {hasPlaces && isOnDemandWanted && isFinished && !error ? (
                  <CityZoneMessage from={from} to={to} onDismiss={dismissFlexibleTransport} />
                ) : null}
                {hasPlaces && isFinished && nonTransitTrips.length > 0 ? (
                  <NonTransitResults
                    tripPatterns={nonTransitTrips}
                    onDetailsPressed={(tripPattern, { analyticsMetadata }) =>
                      openDetails(tripPattern, analyticsMetadata)
                    }
                  />
                ) : null}
              </View>
            </>
          }
          footer={
            <>
              {hasTrips ? null : <View style={styles.spacer} />}
              {!error && isValidTripLocations(from, to) ? (
                <LoadMoreButton isSearching={isSearching} hasResults={hasTrips} loadMore={loadMore} />
              ) : null}
            </>
          }
        />
      )}
    />
  );
}

/** Back to the screen that asked for the search, if it stands elsewhere. */
function useGoBack() {
  const navigation = useNavigation<StackNavigationProp<DashboardRouteParams, 'Dashboard_TripSearchScreen'>>();
  const { params } = useRoute<RouteProp<DashboardRouteParams, 'Dashboard_TripSearchScreen'>>();
  return () => {
    // With no caller named, this is the ordinary step back in the stack.
    if (!params?.callerRoute?.name) {
      navigation.goBack();
      return;
    }
    // Cleared before leaving, so that a later press on this screen, if it stays in the stack, goes
    // back normally. The name can still be read on the next line, because params is the object
    // from the render that made this function.
    navigation.setParams({ callerRoute: undefined });
    returnToRoute(params.callerRoute.name, {});
  };
}

/** Leaves out transport on demand from now on, and shows once where to turn it on again. */
function useDismissFlexibleTransport(
  filters: ReturnType<typeof useTravelSearchFiltersState>,
  filterButtonRef: RefObject<View | null>,
) {
  const { logEvent } = useAnalyticsContext();
  const { addPopOver } = usePopOverContext();
  return () => {
    // With filters switched off there is nothing to change here, but the pop-over and the event
    // below follow all the same.
    if (filters.enabled) filters.disableFlexibleTransport();
    addPopOver({ oneTimeKey: 'trip-search-flexible-transport-dismissed', target: filterButtonRef });
    logEvent('Flexible transport', 'Message box dismissed');
  };
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  missingLocation: { textAlign: 'center', margin: spacing.medium },
  extras: { gap: spacing.medium, marginTop: spacing.medium, marginHorizontal: spacing.medium },
  spacer: { height: 3 * spacing.xLarge },
}));
