import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeContext } from '@/ui/theme';
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';

/** A header at the top edge of the phone, under the status bar. */
export function FullScreenHeader(props: ScreenHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { theme } = useThemeContext();
  const { background } = props.color ?? theme.color.background.accent[0];
  return (
    <View style={{ paddingTop: top, backgroundColor: background }}>
      <ScreenHeader {...props} />
    </View>
  );
}
