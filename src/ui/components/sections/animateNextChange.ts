import { LayoutAnimation } from 'react-native';

/** What the next change shows, hides or moves glides into place, where the phone can do so. */
export const animateNextChange = () => LayoutAnimation.configureNext?.(LayoutAnimation.Presets.easeInEaseOut);
