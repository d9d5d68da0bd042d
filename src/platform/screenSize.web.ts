import { Dimensions } from 'react-native';

/** The browser's screen is the monitor; the window stands for the phone's. */
export const getScreenHeight = () => Dimensions.get('window').height;
