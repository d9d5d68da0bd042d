import { useNavigation, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { StyleSheet } from '@/ui/theme';

/** Stands in for a screen that can't be shown, or not yet. Has a way back, unless it is the first one of its stack. */
export function EmptyScreen({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const styles = useStyles();
  const { type, routes } = navigation.getState() ?? {};
  const canGoBack = type === 'stack' && routes?.[0]?.key !== key;
  return (
    <View style={styles.screen}>
      {canGoBack ? (
        <FullScreenHeader leftButton={{ type: 'back', withIcon: true }} setFocusOnLoad={false} />
      ) : null}
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[1].background },
  content: { flex: 1, justifyContent: 'center' },
}));
