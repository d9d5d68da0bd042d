import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import type { HttpErrorType } from '@/core/api/httpErrors';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useNow } from '@/core/utils/useNow';
import { getIsTooLateToBookFlexLine } from '@/domain/transit/booking/booking';
import type { SearchTime, TripPattern, TripPatternWithKey } from '@/domain/transit/tripTypes';
import { ScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { EmptyState } from '@/ui/components/EmptyState';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import type { ListScrollProps } from '@/ui/components/ParallaxScroll';
import { StyleSheet } from '@/ui/theme';
import { ThemedOnBehalfOf } from '@/ui/theme/themedIllustrations';
import { DayLabel } from './DayLabel';
import { MemoizedResultItem } from './ResultItem';

interface ResultsProps {
  tripPatterns: TripPatternWithKey[];
  /** The search is over and found nothing. */
  isEmptyResult: boolean;
  /** Why that may be. */
  resultReasons?: string[];
  onDetailsPressed: (tripPattern: TripPattern, resultIndex: number) => void;
  errorType?: HttpErrorType;
  searchTime: SearchTime;
  anyFiltersApplied: boolean;
  /** The list does the scrolling of the whole page, with what stands above and below it. */
  scrollProps?: ListScrollProps;
  header?: ReactNode;
  footer?: ReactNode;
}

/** The trips that were found, or why there are none. */
export function Results({
  tripPatterns,
  isEmptyResult,
  resultReasons,
  onDetailsPressed,
  errorType,
  searchTime,
  anyFiltersApplied,
  scrollProps,
  header,
  footer,
}: ResultsProps) {
  const styles = useStyles();
  const now = useNow(30 * ONE_SECOND_MS);
  const hasTrips = !errorType && !isEmptyResult;
  const shown = hasTrips ? tripPatterns.filter((trip) => !getIsTooLateToBookFlexLine(trip, now)) : [];
  return (
    <Animated.FlatList
      {...scrollProps}
      data={shown}
      keyExtractor={({ key }) => key}
      renderItem={({ item, index }) => (
        <View style={styles.item}>
          <DayLabel
            departureTime={item.expectedStartTime}
            previousDepartureTime={shown[index - 1]?.expectedStartTime}
          />
          <MemoizedResultItem
            tripPattern={item}
            onDetailsPressed={onDetailsPressed}
            resultIndex={index}
            searchTime={searchTime}
            testID={`tripSearchSearchResult${index}`}
          />
        </View>
      )}
      ListHeaderComponent={
        <>
          {scrollProps?.ListHeaderComponent}
          {header}
          {errorType ? <SearchError errorType={errorType} /> : null}
          {isEmptyResult && !errorType ? (
            <NoResults resultReasons={resultReasons} anyFiltersApplied={anyFiltersApplied} />
          ) : null}
        </>
      }
      ListFooterComponent={<>{footer}</>}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      keyboardShouldPersistTaps="handled"
      testID="tripSearchContentView"
    />
  );
}

function SearchError({ errorType }: { errorType: HttpErrorType }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { network, generic } = TripSearchTexts.results.error;
  const isOffline = errorType === 'network-error' || errorType === 'timeout';
  const message = t(isOffline ? network : generic);
  return (
    <View style={styles.item}>
      <ScreenReaderAnnouncement message={message} />
      <MessageInfoBox type="warning" message={message} style={styles.error} />
    </View>
  );
}

function NoResults({
  resultReasons,
  anyFiltersApplied,
}: Pick<ResultsProps, 'resultReasons' | 'anyFiltersApplied'>) {
  const { t } = useTranslation();
  return (
    <EmptyState
      title={t(TripSearchTexts.results.info.emptySearchResultsTitle)}
      details={getDetailsTextForEmptyResult(resultReasons, anyFiltersApplied, t)}
      illustrationComponent={<ThemedOnBehalfOf height={90} />}
      testID="searchResults"
    />
  );
}

export function getDetailsTextForEmptyResult(
  resultReasons: string[] = [],
  anyFiltersApplied: boolean,
  t: (text: TranslatedText) => string,
) {
  const { emptySearchResultsDetails, emptySearchResultsDetailsWithFilters, reasonsTitle } =
    TripSearchTexts.results.info;
  if (resultReasons.length === 0) {
    return t(anyFiltersApplied ? emptySearchResultsDetailsWithFilters : emptySearchResultsDetails);
  }
  if (resultReasons.length === 1) return resultReasons[0];
  return [t(reasonsTitle), ...resultReasons.map((reason) => `- ${reason}`)].join('\n');
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  item: { marginHorizontal: spacing.medium },
  error: { marginTop: spacing.medium },
}));
