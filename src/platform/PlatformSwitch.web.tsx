import { StyleSheet, Switch, type SwitchProps, View } from 'react-native';

/** The browser's switch in the phone's look. The label element makes a touch beside it count. */
export function PlatformSwitch({ style: _phoneStyle, thumbColor, ...props }: SwitchProps) {
  const look = { thumbColor, activeThumbColor: thumbColor };
  return (
    <View {...{ accessibilityRole: 'label' as 'none' }} style={styles.touchArea}>
      <Switch {...props} {...look} style={[styles.switch, props.disabled && styles.disabled]} />
    </View>
  );
}

const styles = StyleSheet.create({
  touchArea: { paddingVertical: 11, marginVertical: -11 },
  switch: { height: 22 },
  disabled: { opacity: 0.5 },
});
