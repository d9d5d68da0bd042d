/*
 * Picks the icon for a kind of message. The theme matters only for filled icons, since the
 * outlines come from a single set.
 */
import type { StatusName, ThemeName } from '@/ui/theme';
import * as dark from '@/ui/theme/icons/dark';
import * as light from '@/ui/theme/icons/light';
import * as outlines from '@/ui/theme/icons/status';

/** What a message tells the traveller; "valid" is good news. */
export type MessageType = StatusName;

/**
 * The values are export names, looked up in whichever set is chosen, so each of the three sets
 * must have all four.
 */
const drawings = { info: 'Info', warning: 'Warning', error: 'Error', valid: 'Check' } as const;

export function messageTypeToIcon(type: MessageType, isFilled: boolean, themeName: ThemeName) {
  const filled = themeName === 'dark' ? dark : light;
  return (isFilled ? filled : outlines)[drawings[type]];
}
