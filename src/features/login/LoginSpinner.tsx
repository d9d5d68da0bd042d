import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useThemeContext } from '@/ui/theme';

export function LoginSpinner() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  return (
    <ActivityIndicator
      size="large"
      color={theme.color.background.accent[0].foreground.primary}
      accessibilityLabel={t(dictionary.loading)}
    />
  );
}
