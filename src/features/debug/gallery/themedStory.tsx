import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { type InteractiveColor, StyleSheet, themes, useThemeContext } from '@/ui/theme';
import type { Control, ThemedStoryArgs } from './Story';
import { getColorByOption, getColorOptions } from './storyColors';

export const themedStoryControls = {
  theme: { type: 'radio', options: ['light', 'dark'] },
  storyColor: { type: 'select', options: getColorOptions() },
} satisfies Record<string, Control>;

export const themedStoryDefaultArgs: ThemedStoryArgs = { theme: 'light' };

/** Paints the chosen colour behind a story. */
export const ThemedStoryDecorator = ({ theme, storyColor, children }: PropsWithChildren<ThemedStoryArgs>) => (
  <View style={{ flex: 1, backgroundColor: getColorByOption(theme, storyColor).background }}>{children}</View>
);

export const interactiveColorControl = {
  type: 'select',
  options: Object.keys(themes.light.color.interactive),
} satisfies Control;

/** The colour that the control has chosen, in the story's theme. */
export const useInteractiveColor = (interactiveColorType: string) => {
  const colors: Record<string, InteractiveColor> = useThemeContext().theme.color.interactive;
  return colors[interactiveColorType]!;
};

/** Places the components in the middle of the story. */
export const storyStyles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 12 },
});
