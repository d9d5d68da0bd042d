import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ExpandMore } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface LoadMoreButtonProps {
  isSearching: boolean;
  hasResults: boolean;
  loadMore?: () => void;
}

/** Under the trips: looks for more of them, and tells while a search goes on. */
export function LoadMoreButton({ isSearching, hasResults, loadMore }: LoadMoreButtonProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { fetchMore, fetchingMore } = TripSearchTexts.results;
  const canLoadMore = !isSearching && !!loadMore;

  const getText = () => {
    if (isSearching) return hasResults ? fetchingMore : TripSearchTexts.searchState.searching;
    return loadMore && fetchMore;
  };
  const text = getText();
  return (
    <PressableOpacity
      {...(text
        ? accessibilityProps({ role: 'button', state: { disabled: !canLoadMore, busy: isSearching } })
        : {})}
      onPress={loadMore}
      disabled={!canLoadMore}
      style={styles.button}
      testID="loadMoreButton"
    >
      {isSearching && hasResults ? (
        <ActivityIndicator {...screenReaderHidden} color={theme.color.foreground.dynamic.primary} />
      ) : null}
      {canLoadMore ? <ThemeIcon svg={ExpandMore} /> : null}
      {text ? (
        <ThemeText
          color={isSearching ? 'secondary' : 'primary'}
          testID={isSearching ? 'searchingForResults' : 'resultsLoaded'}
        >
          {t(text)}
        </ThemeText>
      ) : null}
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  button: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: spacing.small,
    padding: spacing.large,
    marginBottom: spacing.large,
  },
}));
