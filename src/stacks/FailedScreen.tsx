import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { FailureBox } from '@/ui/components/FailureBox';
import { StyleSheet } from '@/ui/theme';

/** Stands in for a screen that did not arrive, or that fails while it is drawn. */
export function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const styles = useStyles();
  const focusRef = useFocusOnLoad(useIsFocused());
  const { type, routes } = navigation.getState() ?? {};
  const canGoBack = type === 'stack' && routes?.[0]?.key !== key;
  return (
    <View style={styles.screen}>
      <FailureBox
        onRetry={onRetry}
        onBack={canGoBack ? () => navigation.goBack() : undefined}
        focusRef={focusRef}
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color }) => ({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: color.background.neutral[1].background },
}));
