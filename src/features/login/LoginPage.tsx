import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import type { ScreenHeaderProps } from '@/ui/components/ScreenHeader';
import { StyleSheet } from '@/ui/theme';

type LoginPageProps = PropsWithChildren<{ header: ScreenHeaderProps; footer?: ReactNode }>;

/** What all steps of a login look like: the content in the middle, above the keyboard. */
export function LoginPage({ header, footer, children }: LoginPageProps) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <FullScreenHeader {...header} setFocusOnLoad={false} />
      <KeyboardRoom style={styles.body}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
      </KeyboardRoom>
      {footer}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.accent[0].background },
  body: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spacing.large,
    paddingHorizontal: spacing.xLarge,
    paddingVertical: spacing.large,
  },
}));
