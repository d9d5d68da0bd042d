import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** The navigation of the screen around the component, if there is one. */
export const useNavigationSafe = () => useContext(NavigationContext);
