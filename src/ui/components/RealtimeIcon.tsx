import { useThemeContext } from '@/ui/theme';
import { Realtime as RealtimeDark } from '@/ui/theme/icons/dark';
import { Realtime as RealtimeLight } from '@/ui/theme/icons/light';
import { ThemeIcon, type ThemeIconProps } from '@/ui/theme/ThemeIcon';

/** Marks a time that the vehicle itself has reported. */
export function RealtimeIcon(props: Omit<ThemeIconProps, 'svg'>) {
  const { themeName } = useThemeContext();
  return <ThemeIcon svg={themeName === 'dark' ? RealtimeDark : RealtimeLight} {...props} />;
}
