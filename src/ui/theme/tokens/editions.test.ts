/*
 * Holds every edition, in light and dark, to two rules: the same tokens in the same order as Orv's
 * light theme, and readable text on each surface. The themes are flattened into lists of path and
 * value, which the checks then count and compare.
 */
import { expect, test } from 'vitest';
import { themes } from '../themes';
import { ThemeVariant, createThemesFor } from './createThemesFor';
import type { Tokens } from './tokens';

/**
 * A numeric enum also lists its names among its values; the filter leaves the numbers 0 to 6.
 */
const variants = Object.values(ThemeVariant).filter((variant) => typeof variant === 'number');
const records = variants.flatMap((variant) =>
  (['light', 'dark'] as const).map((mode) => ({
    name: `${ThemeVariant[variant]}, ${mode}`,
    tokens: createThemesFor(variant)[mode],
  })),
);

/** Every value with the way to it. */
const listValues = (node: unknown, path = ''): [string, unknown][] =>
  typeof node === 'object' && node !== null
    ? Object.entries(node).flatMap(([key, child]) => listValues(child, `${path}.${key}`))
    : [[path, node]];

const pathsOf = (tokens: Tokens) => listValues(tokens).map(([path]) => path);
const channels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255);

function getLuminance(color: string) {
  const [red = 0, green = 0, blue = 0] = channels(color).map((channel) =>
    channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function getContrast(one: string, other: string) {
  const [darker = 0, lighter = 0] = [getLuminance(one), getLuminance(other)].sort((a, b) => a - b);
  // Black on white gives (1 + 0.05) / (0 + 0.05) = 21, and equal colours give 1.
  return (lighter + 0.05) / (darker + 0.05);
}

test.each(records)('$name has every token, in the same order', ({ tokens }) => {
  const paths = pathsOf(tokens);
  // 81 surfaces with four colours each, 12 text colours, 12 zone numbers and 21 shared measures.
  expect(paths).toHaveLength(369);
  expect(paths).toEqual(pathsOf(createThemesFor(ThemeVariant.Orv).light));
});

test.each(records)('$name has readable text on every surface', ({ tokens }) => {
  const values = Object.fromEntries(listValues(tokens.color)) as Record<string, string>;
  const surfaces = Object.keys(values).filter((path) => path.endsWith('.background'));
  // Without this count, a filter that found no surfaces would pass as readable.
  expect(surfaces).toHaveLength(81);
  const unreadable = surfaces.filter((path) => {
    // The $ holds the change to the last part: '.background.neutral.0.background' becomes
    // '.background.neutral.0.foreground.primary'.
    const text = values[path.replace(/background$/, 'foreground.primary')]!;
    return getContrast(values[path]!, text) < 4.5;
  });
  expect(unreadable).toEqual([]);
});

test('an unknown edition is refused', () => {
  // 7 is the first number after Pimre.
  expect(() => createThemesFor(7 as ThemeVariant)).toThrow('A valid ThemeVariant must be provided');
});

test("the app's own tokens stand beside the edition's", () => {
  const { typography } = themes.dark;
  expect(themes.dark.statusBarStyle).toBe('light-content');
  expect(typography.ios.font).toBe('SF Pro Text');
  expect(typography.heading__title).toEqual({
    fontSize: 16,
    lineHeight: 20,
    letterSpacing: -0.31,
    fontWeight: '600',
  });
});
