// Written by scripts/generateIcons.mjs from scripts/iconTable.mjs.
import { drawIcon } from './drawIcon';

/**
 * One path draws a rounded square, then an open V through 8.2,8 and 12,16 to 15.8,8.
 */
export const Vipps = drawIcon('', {
  line: 'M5.4 2.9h13.2a2.5 2.5 0 0 1 2.5 2.5v13.2a2.5 2.5 0 0 1-2.5 2.5H5.4a2.5 2.5 0 0 1-2.5-2.5V5.4a2.5 2.5 0 0 1 2.5-2.5ZM8.2 8l3.8 8 3.8-8',
});
