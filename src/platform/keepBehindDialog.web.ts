import type { View } from 'react-native';
import { keepFocus } from './keepFocus';

/** Takes keyboard and pointer from all that lies behind an open dialog. Returns a function that undoes it. */
export function keepBehindDialog(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  const giveFocusBack = keepFocus();
  element?.toggleAttribute('inert', true);
  return () => {
    element?.toggleAttribute('inert', false);
    giveFocusBack();
  };
}
