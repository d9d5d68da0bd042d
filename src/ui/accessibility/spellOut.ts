export { spellOut } from '@/core/utils/spellOut';

/** Makes a screen reader read a number digit by digit. */
export const numberToAccessibilityString = (value: number | string) => [...String(value)].join(' ');
