import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { useThemeContext } from '@/ui/theme';

type FullScreenFooterProps = PropsWithChildren<{
  footerColor?: string;
  /** Rises with the keyboard. */
  avoidKeyboard?: boolean;
}>;

export function FullScreenFooter({ children, footerColor, avoidKeyboard = false }: FullScreenFooterProps) {
  const { spacing } = useThemeContext().theme;
  const { bottom } = useSafeAreaInsets();
  const footer = (
    <View
      style={{
        paddingHorizontal: spacing.medium,
        paddingTop: spacing.medium,
        paddingBottom: Math.max(bottom, spacing.medium),
        backgroundColor: footerColor,
      }}
    >
      {children}
    </View>
  );
  return avoidKeyboard ? <KeyboardRoom>{footer}</KeyboardRoom> : footer;
}
