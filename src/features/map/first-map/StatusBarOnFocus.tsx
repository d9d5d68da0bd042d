import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** Sets the phone's status bar while its screen is in front. */
export const StatusBarOnFocus = (props: StatusBarProps) => (useIsFocused() ? <StatusBar {...props} /> : null);
