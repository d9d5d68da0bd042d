import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { LoginTexts } from '@/core/translations/LoginTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { Vipps } from '@/ui/theme/icons/brands';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface VippsLoginButtonProps {
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const VIPPS_ORANGE = '#FF5B24';
const VIPPS_WHITE = '#FFFFFF';

/** In the colours that Vipps asks for. */
export function VippsLoginButton({ onPress, disabled = false, style }: VippsLoginButtonProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { label, a11yLabel } = LoginTexts.logInOptions.options.vipps;
  return (
    <PressableOpacity
      {...accessibilityProps({ role: 'button', label: t(a11yLabel), state: { disabled } })}
      onPress={onPress}
      disabled={disabled}
      style={style}
    >
      <View style={[styles.body, disabled && styles.disabled]}>
        <ThemeText typography="body__primary--bold" color={VIPPS_WHITE}>
          {t(label)}
        </ThemeText>
        <ThemeIcon svg={Vipps} color={VIPPS_WHITE} />
      </View>
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.medium,
    borderRadius: border.radius.circle,
    borderWidth: border.width.medium,
    borderColor: VIPPS_ORANGE,
    backgroundColor: VIPPS_ORANGE,
  },
  disabled: { opacity: 0.2 },
}));
