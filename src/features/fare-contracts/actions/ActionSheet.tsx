import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { StyleSheet, useThemeContext } from '@/ui/theme';

/** Explains what can be done to a ticket, above the button that does it. */
export function ActionSheet({ title, children }: PropsWithChildren<{ title: string }>) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetContainer title={title}>
      <ScrollView
        style={{ marginBottom: Math.max(bottom, theme.spacing.medium) }}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.medium, paddingHorizontal: spacing.medium },
}));
