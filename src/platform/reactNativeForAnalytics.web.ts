/** All that product analytics need of React Native in the browser, see metro.config.js. */
export { AppState, Dimensions, Linking, Platform } from 'react-native';
