import orvPalette from '@/platform/palette.json';
import { OrvThemes } from './orvThemes';
import { type ContrastColor, type ThemeColors, type Themes, createTokens } from './tokens';

export interface EditionPalette {
  brand: string;
  /** Dark enough for white text. Buttons, chosen rows and large surfaces get shades of it. */
  accent: string;
  /** How strongly the map shows where vehicles may be parked, in light and dark mode. */
  allowedZone: { fillOpacity: [number, number]; strokeOpacity: [number, number] };
}

/** By the shades of Orv's own accent colour: how much white, or below zero black, is in them. */
const shades = new Map(
  Object.entries(orvPalette.accentShades).map(([percent, color]) => [color, Number(percent) / 100]),
);

const channelsOf = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

const mix = (color: string, shade: number) =>
  `#${channelsOf(color)
    .map((channel) => Math.round(channel + ((shade > 0 ? 255 : 0) - channel) * Math.abs(shade)))
    .map((channel) => channel.toString(16).padStart(2, '0'))
    .join('')}`;

/** Black text is easier to read than white on a surface with more light than this. */
const MIDDLE_LUMINANCE = 0.179;

function isPale(color: string) {
  const [red = 0, green = 0, blue = 0] = channelsOf(color).map((channel) => (channel / 255) ** 2.2);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue > MIDDLE_LUMINANCE;
}

const isContrastColor = (value: object): value is ContrastColor =>
  'background' in value && typeof value.background === 'string';

function recolour(colors: ThemeColors, { brand, accent }: EditionPalette): ThemeColors {
  const replace = (value: unknown): unknown => {
    if (typeof value !== 'object' || value === null) return value;
    if (isContrastColor(value)) {
      const shade = shades.get(value.background);
      if (shade === undefined && value.background !== orvPalette.brand) return value;
      const background = shade === undefined ? brand : mix(accent, shade);
      return { background, foreground: colors.foreground[isPale(background) ? 'dark' : 'light'] };
    }
    return Object.fromEntries(Object.entries(value).map(([key, child]) => [key, replace(child)]));
  };
  return replace(colors) as ThemeColors;
}

/** An edition with the operator's own colours in place of Orv's, and all else alike. */
export function createEditionThemes(palette: EditionPalette): Themes {
  const create = (mode: 'light' | 'dark') => {
    const colors = recolour(OrvThemes[mode].color, palette);
    const { allowed, slow, noParking, noEntry } = colors.geofencingZone;
    const { fillOpacity, strokeOpacity } = palette.allowedZone;
    const position = mode === 'light' ? 0 : 1;
    return createTokens({
      ...colors,
      geofencingZone: {
        allowed: {
          ...allowed,
          fillOpacity: fillOpacity[position],
          strokeOpacity: strokeOpacity[position],
        },
        slow: { ...slow, fillOpacity: 0.6, strokeOpacity: 0.8 },
        noParking: { ...noParking, fillOpacity: 0.5, strokeOpacity: 0.7 },
        noEntry: { ...noEntry, fillOpacity: 0.55, strokeOpacity: 0.75 },
      },
    });
  };
  return { light: create('light'), dark: create('dark') };
}
