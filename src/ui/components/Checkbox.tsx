import { type AccessibilityProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { isBrowser } from '@/platform/isBrowser';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface CheckboxProps {
  checked: boolean;
  style?: StyleProp<ViewStyle>;
  accessibility?: AccessibilityProps;
  testID?: string;
}

/** A box, ticked or empty. What surrounds it takes the press, and has the label. */
export function Checkbox({ checked, style, accessibility, testID = '' }: CheckboxProps) {
  const styles = useStyles();
  const { color } = useThemeContext().theme;
  return (
    <View
      style={[style, styles.box, checked && styles.checked]}
      testID={testID ? `${testID}Checkbox` : 'checkbox'}
      {...accessibilityProps(
        isBrowser ? { isHidden: true } : { role: 'checkbox', state: { selected: checked } },
      )}
      {...accessibility}
    >
      {checked ? (
        <ThemeIcon svg={Confirm} color={color.background.accent[3]} allowFontScaling={false} />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, icon }) => ({
  box: {
    width: icon.size.normal,
    height: icon.size.normal,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.small,
    borderWidth: border.width.medium,
    borderColor: color.background.accent[3].background,
    backgroundColor: color.background.neutral[0].background,
  },
  checked: { backgroundColor: color.background.accent[3].background },
}));
