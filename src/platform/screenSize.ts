import { Dimensions } from 'react-native';

/** Of the whole screen, also what lies under the system's own bars. */
export const getScreenHeight = () => Dimensions.get('screen').height;
