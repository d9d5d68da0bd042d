import { Pressable, Switch, type SwitchProps } from 'react-native';

/** The phone's switch. A touch right beside it counts too: on iPhones it is drawn small. */
export const PlatformSwitch = (props: SwitchProps) => (
  <Pressable
    accessible={false}
    // Else TalkBack stops at it, too, and finds no name.
    focusable={false}
    disabled={props.disabled}
    hitSlop={8}
    onPress={() => props.onValueChange?.(!props.value)}
  >
    <Switch {...props} />
  </Pressable>
);
