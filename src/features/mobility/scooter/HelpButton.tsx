import { useTranslation } from '@/core/translations/commons';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { Button } from '@/ui/components/Button';
import { useThemeContext } from '@/ui/theme';

export function HelpButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { color } = useThemeContext().theme;
  return (
    <Button
      expanded
      mode="secondary"
      backgroundColor={color.background.neutral[1]}
      text={t(MobilityTexts.helpText)}
      onPress={onPress}
      testID="scooterHelpButton"
    />
  );
}
