/*
 * Draws the picture for a form factor, and on request a check mark over it. BenefitImageAsset is
 * the bare picture, while BenefitImage wraps it and adds the mark. The two questions are separate:
 * an eligible benefit without a picture still shows its mark, and only when both are lacking is
 * nothing rendered.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FormFactor } from '@/domain/mobility/enums';
import type { SvgProps } from '@/platform/svg';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Check as DarkCheck } from '@/ui/theme/icons/dark';
import { Check as LightCheck } from '@/ui/theme/icons/light';
import { ThemedBundlingCarSharing, ThemedBundlingCityBike } from '@/ui/theme/themedIllustrations';

interface AssetProps {
  formFactor: FormFactor;
  svgProps?: SvgProps;
}

/** There are pictures of cars and bicycles only. */
export function BenefitImageAsset({ formFactor, svgProps }: AssetProps) {
  if (formFactor === FormFactor.Car) return <ThemedBundlingCarSharing {...svgProps} />;
  return formFactor === FormFactor.Bicycle ? <ThemedBundlingCityBike {...svgProps} /> : null;
}

/**
 * Must name the same form factors as BenefitImageAsset. Lists use it to decide whether to keep
 * room for images, so a mismatch would give an empty column or no place for a picture.
 */
export const hasBenefitImage = (formFactor: FormFactor) =>
  formFactor === FormFactor.Car || formFactor === FormFactor.Bicycle;

const CHECK_SIZE = 24;

interface Props {
  formFactor: FormFactor;
  /** Adds a check mark. */
  eligible: boolean;
  style?: StyleProp<ViewStyle>;
}

export function BenefitImage({ formFactor, eligible, style }: Props) {
  const styles = useStyles();
  if (!eligible && !hasBenefitImage(formFactor)) return null;
  return (
    <View style={[eligible && styles.roomForCheck, style]}>
      <BenefitImageAsset formFactor={formFactor} />
      {eligible ? <BenefitEligibilityIndicator /> : null}
    </View>
  );
}

function BenefitEligibilityIndicator() {
  const styles = useStyles();
  const { theme, themeName } = useThemeContext();
  // The icon set follows the theme's name, and the fill comes from the theme itself. The icon is
  // called as a plain function, not rendered as an element.
  const check = themeName === 'dark' ? DarkCheck : LightCheck;
  return (
    <View style={styles.check}>
      {check({ width: CHECK_SIZE, height: CHECK_SIZE, fill: theme.color.status.valid.primary.background })}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  roomForCheck: { minWidth: CHECK_SIZE + spacing.medium, minHeight: CHECK_SIZE },
  check: { position: 'absolute', right: spacing.medium },
}));
