import { useIsFocused } from '@react-navigation/native';
import { ActivityIndicator, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { ThemeText } from '@/ui/components/ThemeText';
import { useDelayGate } from '@/ui/components/useDelayGate';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { EmptyScreen } from './EmptyScreen';
import { FailedScreen } from './FailedScreen';

/** What takes less than this would only flicker. */
const SHORT_WAIT_MS = 300;

/** Stands in for a screen that is on its way. Once that has failed a few times, the traveller can have a say. */
export function WaitingScreen({ onRetry }: { onRetry?: () => void }) {
  const isLate = useDelayGate(SHORT_WAIT_MS);
  if (onRetry) return <FailedScreen onRetry={onRetry} />;
  return <EmptyScreen>{isLate ? <Loading /> : null}</EmptyScreen>;
}

function Loading() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const focusRef = useFocusOnLoad(useIsFocused());
  return (
    <View
      {...accessibilityProps({ isGrouped: true, label: t(dictionary.loading) })}
      ref={focusRef}
      style={styles.loading}
    >
      <ActivityIndicator
        {...screenReaderHidden}
        size="large"
        color={theme.color.foreground.dynamic.primary}
      />
      <ThemeText>{t(dictionary.loading)}</ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  loading: { alignItems: 'center', gap: spacing.medium },
}));
