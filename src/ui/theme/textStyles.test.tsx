/*
 * Checks how fitToAndroid swaps font families and corrects letter spacing, with the app's font and
 * with the system's.
 */
import { expect, test } from 'vitest';
import { fitToAndroid } from './textStyles';
import { androidTextTypeStyles } from './tokens/typography';

test.each([
  ['heading__title', false, { fontFamily: 'Roboto-Bold', fontWeight: 'normal', letterSpacing: 0.5 }],
  [
    'body__tertiary--bold',
    false,
    { fontFamily: 'Roboto-Regular', fontWeight: 'normal', letterSpacing: 0.39 },
  ],
  ['body__tertiary--bold', true, { fontWeight: '500', letterSpacing: 0.39 }],
] as const)('Android draws %s (system font: %s)', (name, useSystemFont, expected) => {
  const style = fitToAndroid(androidTextTypeStyles[name], useSystemFont);
  expect(style).toMatchObject(expected);
  // toMatchObject passes over extra keys, so a fontFamily left in by mistake needs its own check.
  expect('fontFamily' in style).toBe(!useSystemFont);
});
