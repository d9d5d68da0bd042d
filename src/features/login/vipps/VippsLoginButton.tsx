import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { LoginTexts } from '@/core/translations/LoginTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';

interface VippsLoginButtonProps {
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const VIPPS_ORANGE = '#FF5B24';
const VIPPS_WHITE = '#FFFFFF';

/** In the colours that Vipps asks for: only large letters can be read on them. */
export function VippsLoginButton({ onPress, disabled = false, style }: VippsLoginButtonProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const text = t(LoginTexts.logInOptions.options.vipps.a11yLabel);
  return (
    <PressableOpacity
      {...accessibilityProps({ role: 'button', label: text, state: { disabled } })}
      onPress={onPress}
      disabled={disabled}
      style={style}
    >
      <View style={[styles.body, disabled && styles.disabled]}>
        <ThemeText typography="heading--medium" color={VIPPS_WHITE}>
          {text}
        </ThemeText>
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
