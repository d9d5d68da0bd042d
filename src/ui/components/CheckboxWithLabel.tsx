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
  style?: StyleProp<ViewStyle>;
}

export function CheckboxWithLabel({ label, checked, onPress, color, style }: CheckboxWithLabelProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const stateWord = t(checked ? dictionary.checked : dictionary.unchecked);
  return (
    <PressableOpacity
      onPress={() => onPress(!checked)}
      style={[styles.line, style]}
      hitSlop={12}
      {...accessibilityProps(
        isBrowser
          ? { role: 'checkbox', label, state: { checked } }
          : { isGrouped: true, label: label + screenReaderPause + stateWord },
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
  label: { flexShrink: 1 },
}));
