/*
 * Checks, for pairs of stored preferences and phone scheme, both the look that the app draws and
 * the one asked of the phone's native views.
 */
import { expect, test } from 'vitest';
import { chooseNativeAppearance, chooseThemeName } from './chooseTheme';

test.each([
  { wish: 'nothing stored, dark phone', phone: 'dark', preferences: {}, theme: 'dark', native: null },
  { wish: 'phone without a scheme', phone: undefined, preferences: {}, theme: 'light', native: null },
  {
    wish: 'a stored scheme that is not in force',
    phone: 'dark',
    preferences: { colorScheme: 'light' },
    theme: 'dark',
    native: null,
  },
  {
    wish: 'light on a dark phone',
    phone: 'dark',
    preferences: { colorScheme: 'light', overrideSystemAppearance: true },
    theme: 'light',
    native: 'light',
  },
  {
    wish: 'light on a light phone',
    phone: 'light',
    preferences: { colorScheme: 'light', overrideSystemAppearance: true },
    theme: 'light',
    native: undefined,
  },
] as const)('$wish: $theme', ({ phone, preferences, theme, native }) => {
  expect(chooseThemeName(preferences, phone)).toBe(theme);
  // toBe keeps null and undefined apart: null gives the look back to the phone, while undefined
  // makes the provider send nothing.
  expect(chooseNativeAppearance(preferences, phone)).toBe(native);
});
