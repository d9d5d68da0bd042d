import type { ViewStyle } from 'react-native';
import { type InteractiveColor, StyleSheet, type Theme, useThemeContext } from '@/ui/theme';

/** Where a row has round corners. */
export type RowRadius = 'top' | 'bottom' | 'top-bottom';

/** What every row of a section takes. The section itself hands in its corners and its type. */
export interface SectionItemProps {
  transparent?: boolean;
  /** How much room is around the content. */
  type?: 'block' | 'spacious' | 'slim';
  radius?: RowRadius;
  radiusSize?: keyof Theme['border']['radius'];
  /** Chosen or switched on. */
  active?: boolean;
  interactiveColor?: InteractiveColor;
  testID?: string;
}

export function useSectionItem({
  transparent = false,
  type = 'block',
  radius,
  radiusSize = 'regular',
  active = false,
  interactiveColor: givenColor,
}: SectionItemProps) {
  const { theme } = useThemeContext();
  const interactiveColor = givenColor ?? theme.color.interactive[2];
  const fill = interactiveColor[active ? 'active' : 'default'].background;
  const topContainer = register({
    ...mapToPadding(type, theme),
    ...mapToBorderRadius(radius, theme.border.radius[radiusSize]),
    backgroundColor: transparent ? undefined : fill,
    borderWidth: theme.border.width.slim,
    borderColor: active ? interactiveColor.outline.background : transparent ? 'transparent' : fill,
    // The next row would cover a part of the browser's focus frame.
    outlineOffset: -3,
  });
  const contentContainer = { flex: 1 };
  return { topContainer, contentContainer, interactiveColor };
}

const registered = new Map<string, ViewStyle>();

/** In a browser only registered styles can be changed for one side, such as a padding of 11, but 60 on the right. */
function register(style: ViewStyle) {
  const key = JSON.stringify(style);
  const known = registered.get(key);
  if (known) return known;
  const { made } = StyleSheet.create({ made: style });
  registered.set(key, made);
  return made;
}

function mapToPadding(type: NonNullable<SectionItemProps['type']>, { spacing, border }: Theme): ViewStyle {
  const beside = spacing.medium - border.width.slim;
  switch (type) {
    case 'block':
      return { padding: beside };
    case 'spacious':
      return { padding: spacing.large - border.width.slim };
    case 'slim':
      return { paddingVertical: spacing.xSmall, paddingHorizontal: beside };
  }
}

function mapToBorderRadius(radius: RowRadius | undefined, size: number): ViewStyle {
  switch (radius) {
    case undefined:
      return {};
    case 'top':
      return { borderTopLeftRadius: size, borderTopRightRadius: size };
    case 'bottom':
      return { borderBottomLeftRadius: size, borderBottomRightRadius: size };
    case 'top-bottom':
      return { borderRadius: size };
  }
}
