import { Spinner } from '@/ui/components/Spinner';
import { useThemeContext } from '@/ui/theme';

export function LoginSpinner() {
  const { theme } = useThemeContext();
  return <Spinner size="large" color={theme.color.background.accent[0].foreground.primary} />;
}
