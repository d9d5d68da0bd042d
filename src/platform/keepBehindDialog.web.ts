import type { View } from 'react-native';

/** Takes keyboard and pointer from all that lies behind an open dialog. Returns what gives them back, with the focus. */
export function keepBehindDialog(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  const focused = document.activeElement;
  element?.toggleAttribute('inert', true);
  return () => {
    element?.toggleAttribute('inert', false);
    const isFocusLost = !document.activeElement || document.activeElement === document.body;
    if (isFocusLost && focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  };
}
