import type { AlertButton } from './alert';

/** What counts as pressed when an alert is left without an answer: a notice with one button has no other way out. */
export const findWayOut = (buttons: AlertButton[] = []) =>
  buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
