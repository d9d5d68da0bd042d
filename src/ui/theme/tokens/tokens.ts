/**
 * Defines the shape of a theme: a table of colours that varies by edition and mode, joined by
 * createTokens to measures that do not. Colours are built up from surfaces that carry their own
 * text colours, grouped into pairs and interactive states. Records over fixed key unions make the
 * compiler refuse a colour table that lacks an entry.
 */
export interface TextColors {
  primary: string;
  secondary: string;
  disabled: string;
}

/** A surface with the colours of the text on it. */
export interface ContrastColor {
  background: string;
  foreground: TextColors;
}

type InteractiveState = 'default' | 'hover' | 'active' | 'disabled' | 'outline' | 'destructive';
export type InteractiveColor = Record<InteractiveState, ContrastColor>;

/** The strong form and the pale or second one. */
export type ColorPair = Record<'primary' | 'secondary', ContrastColor>;

export type StatusName = 'valid' | 'info' | 'warning' | 'error';
export type TransportColorName =
  | 'city'
  | 'region'
  | 'airportExpress'
  | 'flexible'
  | 'boat'
  | 'train'
  | 'scooter'
  | 'car'
  | 'bike'
  | 'other'
  | 'shuttle';

interface GeofencingZoneStyle {
  color: ContrastColor;
  fillOpacity: number;
  strokeOpacity: number;
  /** Zones with a higher weight are drawn above the others. */
  layerIndexWeight: number;
}

export const GeofencingZoneCodes = {
  allowed: 'Allowed',
  slow: 'Slow',
  noParking: 'NoParking',
  noEntry: 'NoEntry',
} as const;

export interface ThemeColors {
  brand: ColorPair;
  foreground: Record<'light' | 'dark' | 'dynamic' | 'inverse', TextColors>;
  /**
   * An object under this key, where a ContrastColor has a string: isContrastColor tells the two
   * apart by that.
   */
  background: {
    neutral: Record<0 | 1 | 2 | 3, ContrastColor>;
    accent: Record<0 | 1 | 2 | 3 | 4 | 5, ContrastColor>;
  };
  status: Record<StatusName, ColorPair>;
  interactive: Record<0 | 1 | 2 | 3 | 'destructive', InteractiveColor>;
  transport: Record<TransportColorName, ColorPair>;
  zone: Record<'from' | 'to', ContrastColor>;
  /**
   * A new code needs a style in createGeofencingZones and in createEditionThemes, which lists the
   * zones one by one.
   */
  geofencingZone: Record<keyof typeof GeofencingZoneCodes, GeofencingZoneStyle>;
  border: Record<'primary' | 'secondary' | 'focus', ContrastColor>;
}

/** What is the same in every edition and mode. */
const measures = {
  border: {
    radius: { small: 4, regular: 8, large: 20, circle: 999 },
    width: { slim: 1, medium: 2 },
  },
  typography: {
    ios: { font: 'SF Pro Text', number: -0.31 },
    android: { font: 'Roboto', number: -0.5 },
    web: { font: 'Roboto', number: -0.5 },
  },
  spacing: { xSmall: 4, small: 8, medium: 12, large: 20, xLarge: 24 },
  icon: { size: { xSmall: 12, small: 16, normal: 20, large: 28 } },
};

export type Tokens = { color: ThemeColors } & typeof measures;

/**
 * The spread is shallow, so the themes share the same nested measures; treat them as read-only.
 */
export const createTokens = (color: ThemeColors): Tokens => ({ color, ...measures });

export type ThemeName = 'light' | 'dark';
export type Themes<Theme = Tokens> = Record<ThemeName, Theme>;
