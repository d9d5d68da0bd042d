import { type ContrastColor, type Theme, type ThemeName, themes } from '@/ui/theme';

export const isContrastColor = (value: unknown): value is ContrastColor =>
  typeof value === 'object' && value !== null && 'background' in value && 'foreground' in value;

/** "background neutral 0", "status error primary": all surfaces of a group, with the names that lead to them. */
export const flattenColorsWithPrefix = (group: object, prefix: string): [string, ContrastColor][] =>
  Object.entries(group).flatMap(([key, value]) => {
    const name = `${prefix} ${key}`;
    return isContrastColor(value) ? [[name, value]] : flattenColorsWithPrefix(value, name);
  });

const commonColors = ({ color }: Theme): Record<string, ContrastColor> =>
  Object.fromEntries([
    ...flattenColorsWithPrefix(color.background, 'background'),
    ...flattenColorsWithPrefix(color.status, 'status'),
    ...flattenColorsWithPrefix(color.transport, 'transport'),
  ]);

const colors = { light: commonColors(themes.light), dark: commonColors(themes.dark) };

export const getColorOptions = () => Object.keys(colors.light);

/** The first colour when none is chosen. */
export const getColorByOption = (themeName: ThemeName, option = getColorOptions()[0]!) =>
  colors[themeName][option]!;
