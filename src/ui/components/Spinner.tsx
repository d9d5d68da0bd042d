import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useThemeContext } from '@/ui/theme';

/** Turns while something loads, in the colour of the texts around it. */
export function Spinner(props: ActivityIndicatorProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  return (
    <ActivityIndicator
      color={theme.color.foreground.dynamic.primary}
      accessibilityLabel={t(dictionary.loading)}
      {...props}
    />
  );
}
