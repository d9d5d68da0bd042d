import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import {
  type ColorChoice,
  type TextColors,
  type TextType,
  type Theme,
  isStatusColor,
  isTextColor,
  useThemeContext,
} from '@/ui/theme';
import { MAX_FONT_SCALE } from '@/ui/theme/maxFontScale';
import { getTextStyles } from '@/ui/theme/textStyles';
import { renderMarkdown } from './renderMarkdown';

export type ThemeTextProps = ComponentProps<typeof Text> & {
  typography?: TextType;
  /** Which text colour of a surface or status. */
  type?: keyof TextColors;
  color?: ColorChoice;
  isMarkdown?: boolean;
};

export function ThemeText({
  typography = 'body__primary',
  type = 'primary',
  color = 'primary',
  isMarkdown = false,
  style,
  children,
  ...props
}: ThemeTextProps) {
  const { theme, useAndroidSystemFont } = useThemeContext();
  const textProps = {
    style: [
      getTextStyles(useAndroidSystemFont)[typography],
      { color: getTextColor(color, type, theme) },
      style,
    ],
    maxFontSizeMultiplier: MAX_FONT_SCALE,
    ...props,
  };
  if (!isMarkdown) return <Text {...textProps}>{children}</Text>;
  return (
    <View>
      {typeof children === 'string'
        ? renderMarkdown(children, { textProps, spacingBetweenListElements: theme.spacing.xSmall })
        : children}
    </View>
  );
}

export function getTextColor(color: ColorChoice, type: keyof TextColors, theme: Theme) {
  if (typeof color !== 'string') return color.foreground[type];
  if (isStatusColor(color, theme)) return theme.color.status[color].secondary.foreground[type];
  if (isTextColor(color, theme)) return theme.color.foreground.dynamic[color];
  return color;
}
