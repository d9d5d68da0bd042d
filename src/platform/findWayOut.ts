import type { AlertButton } from './alert';

/** The button that counts as pressed when an alert is closed without an answer: the only one, or "Cancel". */
export const findWayOut = (buttons: AlertButton[] = []) =>
  buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
