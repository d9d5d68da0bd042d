import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { type TextType, type TextTypeStyle, textNames, textTypeStyles } from './themes';

/** Android draws these letter spacings unevenly, and their neighbours well. */
const UNEVEN_SPACINGS = [0.4, 1.6];

export function fitToAndroid(style: TextTypeStyle, useSystemFont: boolean): TextStyle {
  const { letterSpacing, fontWeight } = style;
  return {
    ...style,
    letterSpacing: UNEVEN_SPACINGS.includes(letterSpacing) ? letterSpacing - 0.01 : letterSpacing,
    ...(!useSystemFont && {
      fontFamily: fontWeight === 'bold' ? 'Roboto-Bold' : 'Roboto-Regular',
      fontWeight: 'normal',
    }),
  };
}

const createStyles = (fit: (style: TextTypeStyle) => TextStyle) =>
  StyleSheet.create(
    Object.fromEntries(textNames.map((name) => [name, fit(textTypeStyles[name])])) as Record<
      TextType,
      TextStyle
    >,
  );

const isAndroid = Platform.OS === 'android';
const ownFont = createStyles((style) => (isAndroid ? fitToAndroid(style, false) : style));
const systemFont = isAndroid ? createStyles((style) => fitToAndroid(style, true)) : ownFont;

/** The text types as they are drawn here, with the font that the traveller wants. */
export const getTextStyles = (useAndroidSystemFont: boolean) => (useAndroidSystemFont ? systemFont : ownFont);
