/*
 * Builds Orv's light and dark themes, which are also the pattern for the other editions. Small
 * helpers turn background colours into surfaces with matching text, and surfaces into pairs and
 * sets of states; the two colour tables are made of these and pass through createTokens. For
 * another edition, recolour in createEditionThemes.ts walks the finished tables and finds the
 * surfaces to change by their background string.
 */
import palette from '@/platform/palette.json';
import {
  type ColorPair,
  type ContrastColor,
  type InteractiveColor,
  type TextColors,
  type ThemeColors,
  type Themes,
  createTokens,
} from './tokens';

/**
 * Keys are the percentage of white mixed into the accent, or of black when negative; 0 leaves an
 * accent as it is. With TESK's accent '#1f6b5e', a surface of shades[65] becomes '#b1cbc7': red
 * goes from 31 to 31 + 224 * 0.65 = 176.6, rounded to 177.
 */
const { brand, accentShades: shades } = palette;

/**
 * The surfaces share these objects instead of copying them, so a change to one at run time would
 * show on each surface that uses it.
 */
const lightText: TextColors = { primary: '#ffffff', secondary: '#e1e8eb', disabled: '#a7b6be' };
const darkText: TextColors = { primary: '#000000', secondary: '#415058', disabled: '#73848c' };

/** A surface, dark or pale, with the colours of the text on it. */
const dark = (background: string): ContrastColor => ({ background, foreground: lightText });
/**
 * For Orv the choice between dark and pale is made by hand, and editions.test.ts demands a
 * contrast of at least 4.5 between the background and the primary text. In other editions recolour
 * picks the text anew, by luminance, for the surfaces that it changes.
 */
const pale = (background: string): ContrastColor => ({ background, foreground: darkText });

const pair = (primary: ContrastColor, secondary: ContrastColor): ColorPair => ({ primary, secondary });
/**
 * The six surfaces differ only by position, so two in the wrong order would still compile; the
 * tuple type fixes just their number.
 */
const states = (...[normal, hover, active, disabled, outline, destructive]: SixColors): InteractiveColor => ({
  default: normal,
  hover,
  active,
  disabled,
  outline,
  destructive,
});
type SixColors = [ContrastColor, ContrastColor, ContrastColor, ContrastColor, ContrastColor, ContrastColor];

/**
 * Only the noEntry colour differs between the modes. Other editions replace the opacities given
 * here but keep the weights, by which noEntry, at 5, lies above noParking, at 3.
 */
const createGeofencingZones = (noEntry: ContrastColor): ThemeColors['geofencingZone'] => ({
  allowed: { color: dark('#0959aa'), fillOpacity: 0.1, strokeOpacity: 1, layerIndexWeight: 1 },
  slow: { color: pale('#e5b21a'), fillOpacity: 0.1, strokeOpacity: 1, layerIndexWeight: 2 },
  noParking: { color: dark('#c91d39'), fillOpacity: 0.2, strokeOpacity: 1, layerIndexWeight: 3 },
  noEntry: { color: noEntry, fillOpacity: 0.3, strokeOpacity: 1, layerIndexWeight: 5 },
});

/**
 * A background typed out here stays the same in every edition unless it equals the brand or an
 * accent shade, so a surface that should follow the operator's colours has to come from brand or
 * shades.
 */
const light: ThemeColors = {
  brand: pair(pale(brand), dark(shades[0])),
  foreground: { light: lightText, dark: darkText, dynamic: darkText, inverse: lightText },
  background: {
    neutral: { 0: pale('#ffffff'), 1: pale('#eef3f6'), 2: pale('#e1e8eb'), 3: pale('#d1dce0') },
    accent: {
      0: pale('#e1e8eb'),
      1: pale(shades[65]),
      2: pale(shades[80]),
      3: dark(shades[0]),
      4: pale('#ffffff'),
      5: dark('#2b353a'),
    },
  },
  status: {
    valid: pair(dark('#608000'), pale('#e4f0c2')),
    info: pair(dark('#0959aa'), pale('#c2d9f0')),
    warning: pair(pale('#e5b21a'), pale('#f7e8ba')),
    error: pair(dark('#a1122a'), pale('#f2c0c8')),
  },
  interactive: {
    0: states(
      dark(shades[0]),
      dark(shades[-20]),
      pale(shades[65]),
      pale('#8f9ca3'),
      pale(shades[55]),
      dark('#a1122a'),
    ),
    1: states(
      pale(shades[65]),
      pale(shades[45]),
      pale(shades[55]),
      pale('#8f9ca3'),
      dark(shades[0]),
      dark('#a1122a'),
    ),
    2: states(
      pale('#ffffff'),
      pale(shades[65]),
      pale(shades[80]),
      pale('#8f9ca3'),
      dark(shades[0]),
      dark('#a1122a'),
    ),
    3: states(
      pale(shades[65]),
      pale(shades[45]),
      pale(shades[55]),
      pale('#8f9ca3'),
      dark(shades[0]),
      dark('#a1122a'),
    ),
    destructive: states(
      dark('#a1122a'),
      dark('#8a0f24'),
      dark('#c91d39'),
      pale('#c2cfd6'),
      dark('#5c0a18'),
      dark('#a1122a'),
    ),
  },
  transport: {
    city: pair(dark('#608000'), dark('#4c6600')),
    region: pair(dark(shades[5]), dark(shades[0])),
    airportExpress: pair(dark('#576b75'), dark('#415058')),
    flexible: pair(dark('#b24a00'), dark('#994000')),
    boat: pair(dark('#0959aa'), dark('#084d91')),
    train: pair(dark('#602060'), dark('#4c1a4c')),
    scooter: pair(dark('#394d00'), dark('#263300')),
    car: pair(dark('#862d86'), dark('#732673')),
    bike: pair(dark('#8a0f24'), dark('#730d1e')),
    other: pair(dark('#576b75'), dark('#415058')),
    shuttle: pair(dark('#002677'), dark('#002677')),
  },
  zone: { from: pale('#c1db70'), to: pale(shades[55]) },
  geofencingZone: createGeofencingZones(dark('#2e050c')),
  border: { primary: pale('#eef3f6'), secondary: dark('#21282c'), focus: dark('#0959aa') },
};

/**
 * Keeps the key order of the light table, since editions.test.ts compares the paths in order.
 * foreground.light and foreground.dark hold the same texts in both modes because recolour looks
 * them up by name; only dynamic and inverse change places.
 */
const darkColors: ThemeColors = {
  brand: pair(pale(brand), pale(shades[40])),
  foreground: { light: lightText, dark: darkText, dynamic: lightText, inverse: darkText },
  background: {
    neutral: { 0: dark('#2b353a'), 1: dark('#161b1d'), 2: dark('#0b0d0f'), 3: dark('#000000') },
    accent: {
      0: dark('#0b0d0f'),
      1: dark(shades[-40]),
      2: dark(shades[-60]),
      3: pale(shades[55]),
      4: dark('#2b353a'),
      5: dark('#161b1d'),
    },
  },
  status: {
    valid: pair(pale('#a9d22d'), dark('#4c6600')),
    info: pair(pale('#5c99d6'), dark('#003366')),
    warning: pair(pale('#e5b21a'), dark('#664d00')),
    error: pair(pale('#d7425b'), dark('#5c0a18')),
  },
  interactive: {
    0: states(
      pale(shades[45]),
      pale(shades[40]),
      dark(shades[-20]),
      dark('#415058'),
      dark(shades[5]),
      pale('#d7425b'),
    ),
    1: states(
      dark(shades[-20]),
      dark(shades[-60]),
      dark(shades[5]),
      dark('#415058'),
      pale(shades[45]),
      pale('#d7425b'),
    ),
    2: states(
      dark('#2b353a'),
      dark(shades[-60]),
      dark(shades[-20]),
      dark('#415058'),
      pale(shades[45]),
      pale('#d7425b'),
    ),
    3: states(
      dark(shades[-20]),
      dark(shades[-60]),
      dark(shades[0]),
      dark('#415058'),
      pale(shades[45]),
      pale('#d7425b'),
    ),
    destructive: states(
      pale('#d7425b'),
      dark('#c91d39'),
      pale('#d7425b'),
      dark('#415058'),
      pale('#f2c0c8'),
      pale('#d7425b'),
    ),
  },
  transport: {
    city: pair(pale('#94c20a'), pale('#a9d22d')),
    region: pair(pale(shades[40]), pale(shades[45])),
    airportExpress: pair(pale('#8f9ca3'), pale('#a7b6be')),
    flexible: pair(pale('#d97126'), pale('#e08d52')),
    boat: pair(pale('#337fcc'), pale('#5c99d6')),
    train: pair(pale('#ac53ac'), pale('#bd75bd')),
    scooter: pair(pale('#c1db70'), pale('#c9e085')),
    car: pair(pale('#bd75bd'), pale('#cd98cd')),
    bike: pair(pale('#d7425b'), pale('#e06c7f')),
    other: pair(pale('#8f9ca3'), pale('#a7b6be')),
    shuttle: pair(dark('#002677'), pale('#307fe2')),
  },
  zone: { from: dark('#608000'), to: dark(shades[0]) },
  geofencingZone: createGeofencingZones(dark('#730d1e')),
  border: { primary: dark('#0b0d0f'), secondary: pale('#ffffff'), focus: pale('#5c99d6') },
};

export const OrvThemes: Themes = { light: createTokens(light), dark: createTokens(darkColors) };
