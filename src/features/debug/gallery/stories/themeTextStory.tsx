/*
 * Renders a line of sample text with a selectable typography, text type and story colour.
 * Typography and type reach ThemeText through the spread args, while theme and storyColor are
 * resolved to a surface first.
 */
import { View } from 'react-native';
import { ThemeText } from '@/ui/components/ThemeText';
import { type TextColors, type TextType, textNames } from '@/ui/theme';
import type { Story, ThemedStoryArgs } from '../Story';
import { getColorByOption } from '../storyColors';
import { storyStyles, themedStoryControls, themedStoryDefaultArgs } from '../themedStory';

interface ThemeTextArgs extends ThemedStoryArgs {
  typography: TextType;
  type: keyof TextColors;
}

/**
 * `color` gets a whole surface and not a colour string, which leaves `type` to choose among the
 * text colours for that surface.
 */
const Layout = ({ theme, storyColor, ...args }: ThemeTextArgs) => (
  <View style={storyStyles.column}>
    <ThemeText {...args} color={getColorByOption(theme, storyColor)}>
      Hello world
    </ThemeText>
  </View>
);

export const themeTextStory: Story<ThemeTextArgs> = {
  title: 'ThemeText',
  Layout,
  args: { ...themedStoryDefaultArgs, typography: 'body__primary', type: 'primary' },
  controls: {
    ...themedStoryControls,
    typography: { type: 'select', options: [...textNames] },
    type: { type: 'select', options: ['primary', 'secondary', 'disabled'] },
  },
  variants: { Basic: {} },
};
