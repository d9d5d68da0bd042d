import type { Ref } from 'react';
import type { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { insets } from '@/core/utils/insets';
import { Button } from '@/ui/components/Button';
import { useThemeContext } from '@/ui/theme';
import { Location } from '@/ui/theme/icons/places';

/** Takes the map to where the traveller is. */
export function PositionArrow({ onPress, ref }: { onPress: () => void; ref?: Ref<View> }) {
  const { t } = useTranslation();
  const { color, spacing } = useThemeContext().theme;
  return (
    <Button
      leftIcon={{ svg: Location }}
      interactiveColor={color.interactive[2]}
      hasShadow
      hitSlop={insets.symmetric(12, 20)}
      onPress={onPress}
      ref={ref}
      accessibilityLabel={t(dictionary.myPosition)}
      style={{ marginBottom: spacing.small }}
    />
  );
}
