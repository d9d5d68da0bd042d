/*
 * Supplies the light and dark tokens for each operator's app. Orv's themes stand ready in a map;
 * another variant's palette goes through createEditionThemes at the first call, and the result is
 * kept there, so later calls return the same object. createExtendedThemes lays further tokens over
 * a pair of themes, mode by mode.
 */
import { type EditionPalette, createEditionThemes } from './createEditionThemes';
import { deepMerge } from './deepMerge';
import { OrvThemes } from './orvThemes';
import type { Themes } from './tokens';

/**
 * Numbered from 0 in this order, so Pimre is 6. As Orv is 0, compare a variant with undefined
 * instead of testing it for truth.
 */
export enum ThemeVariant {
  Orv,
  Zel,
  TESK,
  Varke,
  Ulmerby,
  GEX,
  Pimre,
}

type OtherVariant = Exclude<ThemeVariant, ThemeVariant.Orv>;

const evenZone: EditionPalette['allowedZone'] = { fillOpacity: [0.075, 0.075], strokeOpacity: [0.5, 0.5] };
const strongerAtNight: EditionPalette['allowedZone'] = {
  fillOpacity: [0.075, 0.08],
  strokeOpacity: [0.5, 0.6],
};

/**
 * The Record type demands a palette for each variant but Orv, whose themes are the source of the
 * others.
 */
const palettes: Record<OtherVariant, EditionPalette> = {
  [ThemeVariant.Zel]: {
    brand: '#e5a823',
    accent: '#3d5a99',
    allowedZone: { fillOpacity: [0.08, 0.08], strokeOpacity: [0.5, 0.6] },
  },
  [ThemeVariant.TESK]: { brand: '#4fb3a5', accent: '#1f6b5e', allowedZone: evenZone },
  [ThemeVariant.Varke]: { brand: '#f08a5d', accent: '#7a3b69', allowedZone: strongerAtNight },
  [ThemeVariant.Ulmerby]: { brand: '#7cc4f0', accent: '#2a5f8f', allowedZone: evenZone },
  [ThemeVariant.GEX]: { brand: '#f2c94c', accent: '#8a4b16', allowedZone: strongerAtNight },
  [ThemeVariant.Pimre]: { brand: '#e58fa8', accent: '#8c2f4e', allowedZone: strongerAtNight },
};

const created = new Map<ThemeVariant, Themes>([[ThemeVariant.Orv, OrvThemes]]);

/** The colours and sizes of one operator's app, made at the first call. */
export function createThemesFor(variant: ThemeVariant): Themes {
  const known = created.get(variant);
  if (known) return known;
  const palette = palettes[variant as OtherVariant];
  // A number cast to ThemeVariant can still miss the table, whatever the types say.
  if (!palette) throw new Error('A valid ThemeVariant must be provided');
  const themes = createEditionThemes(palette);
  created.set(variant, themes);
  return themes;
}

/** @unused */
export const createThemes = (themes: Themes, overrides?: object): Themes =>
  overrides ? deepMerge(themes, overrides) : themes;

export const createExtendedThemes = <Base extends object, Extension extends object>(
  themes: Themes<Base>,
  extension: Themes<Extension>,
): Themes<Base & Extension> => ({
  light: deepMerge(themes.light, extension.light),
  dark: deepMerge(themes.dark, extension.dark),
});
