import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { isBrowser } from '@/platform/isBrowser';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { type ColorChoice, StyleSheet } from '@/ui/theme';
import { Checkbox } from './Checkbox';
import { PressableOpacity } from './PressableOpacity';
import { ThemeText } from './ThemeText';

interface CheckboxWithLabelProps {
  label: string;
  checked: boolean;
  onPress: (isChecked: boolean) => void;
  color?: ColorChoice;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CheckboxWithLabel({
  label,
  checked,
  onPress,
  color,
  disabled = false,
  style,
}: CheckboxWithLabelProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const stateWord = t(checked ? dictionary.checked : dictionary.unchecked);
  return (
    <PressableOpacity
      onPress={() => onPress(!checked)}
      disabled={disabled}
      style={[styles.line, disabled && styles.disabled, style]}
      hitSlop={12}
      {...accessibilityProps(
        isBrowser
          ? { role: 'checkbox', label, state: { checked, disabled } }
          : {
              isGrouped: true,
              role: 'checkbox',
              label: label + screenReaderPause + stateWord,
              state: { disabled },
            },
      )}
    >
      <Checkbox checked={checked} />
      <ThemeText color={color} style={styles.label}>
        {label}
      </ThemeText>
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  disabled: { opacity: 0.2 },
  label: { flexShrink: 1 },
}));
