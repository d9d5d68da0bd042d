/*
 * Holds the text styles and font families for iOS and Android and picks a set by platform.
 * createBodyStyles derives the styles that are mostly body text with one thing added, each
 * platform adds its larger sizes, and createTextTypeStyles lays optional overrides on top. The
 * platform tables are shared constants; deepMerge copies what it changes, so overrides leave them
 * as they were.
 */
import { deepMerge } from './deepMerge';

/**
 * TextType comes from this list, and createStyles in textStyles.ts walks it, so a new name also
 * needs a style in both platform tables before the code compiles.
 */
export const textNames = [
  'body__primary',
  'body__primary--strike',
  'body__primary--bold',
  'body__primary--underline',
  'body__primary--big',
  'body__primary--big--bold',
  'body__primary--jumbo',
  'body__primary--jumbo--bold',
  'body__secondary',
  'body__secondary--bold',
  'body__tertiary',
  'body__tertiary--bold',
  'body__tertiary--uppercase',
  'body__tertiary--strike',
  'heading__title',
  'heading__component',
  'heading__paragraph',
  'heading--medium',
  'heading--big',
  'heading--jumbo',
  'label__uppercase',
] as const;

export type TextType = (typeof textNames)[number];

export interface TextTypeStyle {
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
  /**
   * fitToAndroid gives Roboto-Bold to 'bold' alone and Roboto-Regular to any other weight, so with
   * the app's own font '700' and 'bold' are not alike on Android.
   */
  fontWeight?: '500' | '600' | '700' | 'bold';
  textDecorationLine?: 'line-through' | 'underline';
  textTransform?: 'uppercase';
}

export type TextTypeStyles = Record<TextType, TextTypeStyle>;

const size = (fontSize: number, lineHeight: number, letterSpacing: number): TextTypeStyle => ({
  fontSize,
  lineHeight,
  letterSpacing,
});

/** The types that are a body text with one thing added. */
const createBodyStyles = (
  primary: TextTypeStyle,
  secondary: TextTypeStyle,
  tertiary: TextTypeStyle,
  boldWeight: '500' | '600',
) =>
  ({
    body__primary: primary,
    'body__primary--strike': { ...primary, textDecorationLine: 'line-through' },
    'body__primary--bold': { ...primary, fontWeight: boldWeight },
    'body__primary--underline': { ...primary, textDecorationLine: 'underline' },
    body__secondary: secondary,
    'body__secondary--bold': { ...secondary, fontWeight: boldWeight },
    body__tertiary: tertiary,
    'body__tertiary--bold': { ...tertiary, fontWeight: boldWeight },
    'body__tertiary--uppercase': { ...primary, textTransform: 'uppercase' },
    'body__tertiary--strike': { ...tertiary, textDecorationLine: 'line-through' },
    heading__title: { ...primary, fontWeight: 'bold' },
    heading__component: { ...primary, fontWeight: boldWeight },
    heading__paragraph: { ...primary, fontWeight: boldWeight },
    label__uppercase: { ...size(10, 16, 0), textTransform: 'uppercase' },
  }) satisfies Partial<TextTypeStyles>;

/**
 * The 14 styles from createBodyStyles and the 7 here make up the 21 names. The tertiary spacing of
 * 0.4 is one that fitToAndroid lowers, to 0.39.
 */
export const androidTextTypeStyles: TextTypeStyles = {
  ...createBodyStyles(size(16, 20, 0.5), size(14, 20, 0.25), size(12, 16, 0.4), '500'),
  'body__primary--big': size(24, 28, 0.25),
  'body__primary--big--bold': { ...size(24, 28, 0.25), fontWeight: 'bold' },
  'body__primary--jumbo': size(36, 40, 0.25),
  'body__primary--jumbo--bold': { ...size(36, 40, 0.25), fontWeight: 'bold' },
  'heading--medium': { ...size(20, 24, 0.5), fontWeight: 'bold' },
  'heading--big': { ...size(24, 28, -0.31), fontWeight: 'bold' },
  'heading--jumbo': { ...size(32, 38, -0.31), fontWeight: 'bold' },
};

/**
 * Emphasis in the body styles is '600' here where Android has '500', the last argument of
 * createBodyStyles.
 */
export const iosTextTypeStyles: TextTypeStyles = {
  ...createBodyStyles(size(16, 20, -0.31), size(14, 20, -0.15), size(12, 16, 0), '600'),
  'body__primary--big': size(24, 28, 0.41),
  'body__primary--big--bold': { ...size(24, 28, 0.41), fontWeight: 'bold' },
  'body__primary--jumbo': size(36, 40, 0.41),
  'body__primary--jumbo--bold': { ...size(36, 40, 0.41), fontWeight: 'bold' },
  'heading--medium': { ...size(20, 24, -0.31), fontWeight: '700' },
  'heading--big': { ...size(24, 28, -0.31), fontWeight: '600' },
  'heading--jumbo': { ...size(32, 38, -0.31), fontWeight: 'bold' },
};

export const textTypeStyles = { android: androidTextTypeStyles, ios: iosTextTypeStyles };

interface FontBook {
  main: { fontFamily: string; url?: string };
}

/**
 * The url asks for weights 400, 500 and 700, which serve plain text, '500' and 'bold'; in CSS bold
 * means 700.
 */
export const androidFontData: FontBook = {
  main: {
    fontFamily: "'Roboto', sans-serif",
    url: 'https://fonts.googleapis.com/css2?family=Roboto:wght@400;500;700&display=swap',
  },
};

export const iosFontData: FontBook = {
  main: { fontFamily: "'SF Pro Text', -apple-system, BlinkMacSystemFont" },
};

export const fonts = { android: androidFontData, ios: iosFontData };

/** Any platform but "ios" has Android's fonts. */
const keyOf = (platform: string) => (platform === 'ios' ? 'ios' : 'android');

/** @unused */
export const getFontBook = (platform: string) => fonts[keyOf(platform)];

/**
 * Overriding heading__title with { fontWeight: '600' } on 'ios' keeps fontSize 16, lineHeight 20
 * and letterSpacing -0.31, since records merge key by key. Platform 'web' starts from the Android
 * table.
 */
export function createTextTypeStyles(
  platform: string,
  overrides?: Partial<Record<TextType, Partial<TextTypeStyle>>>,
): TextTypeStyles {
  const styles = textTypeStyles[keyOf(platform)];
  // Without overrides this is the shared table itself, so callers must not write to it.
  return overrides ? deepMerge(styles, overrides) : styles;
}

/** @unused */
export const extendTextTypeStyles = <Extension extends Record<string, Partial<TextTypeStyle>>>(
  platform: string,
  extensions: Extension,
) => deepMerge(textTypeStyles[keyOf(platform)], extensions);
