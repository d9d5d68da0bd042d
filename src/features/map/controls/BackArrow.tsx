import { insets } from '@/core/utils/insets';
import { Button } from '@/ui/components/Button';
import { useThemeContext } from '@/ui/theme';
import { ArrowLeft } from '@/ui/theme/icons/navigation';

interface Props {
  onBack: () => void;
  accessibilityLabel: string;
}

/** Leaves a map that fills the screen. */
export function BackArrow({ onBack, accessibilityLabel }: Props) {
  const { color } = useThemeContext().theme;
  return (
    <Button
      leftIcon={{ svg: ArrowLeft }}
      interactiveColor={color.interactive[2]}
      hasShadow
      hitSlop={insets.symmetric(12, 20)}
      onPress={onBack}
      accessibilityLabel={accessibilityLabel}
    />
  );
}
