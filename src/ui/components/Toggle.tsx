import { Platform, type SwitchProps } from 'react-native';
import { PlatformSwitch } from '@/platform/PlatformSwitch';
import { type InteractiveColor, useThemeContext } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';
import { useDelayGate } from './useDelayGate';
import { useFollowedValue } from './useFollowedValue';

export type ToggleProps = Omit<SwitchProps, 'onValueChange'> & {
  onValueChange?: (isOn: boolean) => void;
  interactiveColor?: InteractiveColor;
};

/** A switch that shows its new position at once, whatever the change then does. */
export function Toggle({ value = false, onValueChange, interactiveColor, ...props }: ToggleProps) {
  const { color } = useThemeContext().theme;
  const [isOn, setIsOn] = useFollowedValue(value);
  const scale = Math.min(Math.max(useFontScale(), 1), 1.5);
  const isReady = useDelayGate(10);
  if (!isReady) return null;

  const isAndroid = Platform.OS === 'android';
  return (
    <PlatformSwitch
      value={isOn}
      onValueChange={(newValue) => {
        setIsOn(newValue);
        onValueChange?.(newValue);
      }}
      trackColor={{
        true: (interactiveColor ?? color.interactive[1]).outline.background,
        false: color.background.neutral[3].background,
      }}
      thumbColor="white"
      style={[
        { transform: [{ scale: isAndroid ? scale : 0.7 * scale }] },
        isAndroid && props.disabled && { opacity: 0.5 },
      ]}
      {...props}
    />
  );
}
