/*
 * Draws three info boxes in the colour chosen through the story's arguments: two with a text and
 * one with children of its own.
 */
import { View } from 'react-native';
import { BorderedInfoBox } from '@/ui/components/BorderedInfoBox';
import { ThemeText } from '@/ui/components/ThemeText';
import { Info } from '@/ui/theme/icons/status';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { Story, ThemedStoryArgs } from '../Story';
import { getColorByOption } from '../storyColors';
import { storyStyles, themedStoryControls, themedStoryDefaultArgs } from '../themedStory';

function Layout({ theme, storyColor }: ThemedStoryArgs) {
  // One colour serves all three boxes, and the icon and text inside the third as well. It is
  // looked up at each render, so a change of theme or storyColor reaches them together.
  const color = getColorByOption(theme, storyColor);
  return (
    <View style={storyStyles.column}>
      <BorderedInfoBox backgroundColor={color} type="small" text="Small box" />
      <BorderedInfoBox backgroundColor={color} type="large" text="This is a large box" />
      <BorderedInfoBox backgroundColor={color} type="large">
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <ThemeIcon svg={Info} color={color} />
          <ThemeText typography="body__tertiary" color={color} style={{ flex: 1 }}>
            This is a large box with custom child component. Can have icons, line breaks, and such.
          </ThemeText>
        </View>
      </BorderedInfoBox>
    </View>
  );
}

export const borderedInfoBoxStory: Story<ThemedStoryArgs> = {
  title: 'BorderedInfoBox',
  Layout,
  args: themedStoryDefaultArgs,
  controls: themedStoryControls,
  variants: { Basic: {} },
};
