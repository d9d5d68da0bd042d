import { type PropsWithChildren, type ReactNode, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import type { ScreenHeaderProps } from '@/ui/components/ScreenHeader';
import { StyleSheet } from '@/ui/theme';

type LoginPageProps = PropsWithChildren<{ header: ScreenHeaderProps; footer?: ReactNode }>;

/** What all steps of a login look like: the content in the middle, above the keyboard. */
export function LoginPage({ header, footer, children }: LoginPageProps) {
  const styles = useStyles();
  const { top, followRoom, followContent } = useSteadyTop();
  return (
    <View style={styles.page}>
      <FullScreenHeader {...header} setFocusOnLoad={false} />
      <KeyboardRoom style={styles.body}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          onLayout={followRoom}
          contentContainerStyle={[styles.scrolled, top === undefined ? styles.centred : { paddingTop: top }]}
        >
          <View onLayout={followContent} style={styles.content}>
            {children}
          </View>
        </ScrollView>
      </KeyboardRoom>
      {footer}
    </View>
  );
}

/** Where the content begins once it stands in the middle: it then grows downwards, and its first lines stay put. */
function useSteadyTop() {
  const room = useRef<number>(undefined);
  const [top, setTop] = useState<number>();
  return {
    top,
    /** The height changes when the keyboard opens or closes: then the middle has to be found again. */
    followRoom: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (room.current !== undefined && room.current !== layout.height) setTop(undefined);
      room.current = layout.height;
    },
    followContent: ({ nativeEvent: { layout } }: LayoutChangeEvent) => setTop((held) => held ?? layout.y),
  };
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.accent[0].background },
  body: { flex: 1 },
  scrolled: { flexGrow: 1 },
  centred: { justifyContent: 'center' },
  content: {
    gap: spacing.large,
    paddingHorizontal: spacing.xLarge,
    paddingVertical: spacing.large,
  },
}));
