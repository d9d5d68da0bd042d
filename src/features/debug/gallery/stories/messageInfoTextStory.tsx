/*
 * Lists a MessageInfoText for each message type, with the text colour taken from the chosen story
 * colour. Message, icon side and markdown flag pass through Layout unchanged, while theme and
 * storyColor are used up in the lookup of that colour.
 */
import { View } from 'react-native';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { messageTypes } from '../messageTypes';
import type { Story, ThemedStoryArgs } from '../Story';
import { getColorByOption } from '../storyColors';
import { storyStyles, themedStoryControls, themedStoryDefaultArgs } from '../themedStory';

interface MessageInfoTextArgs extends ThemedStoryArgs {
  message: string;
  iconPosition: 'left' | 'right';
  isMarkdown: boolean;
}

/**
 * With no storyColor the lookup falls back to the first colour option, so the text has a colour
 * even before one is picked.
 */
const Layout = ({ theme, storyColor, ...args }: MessageInfoTextArgs) => (
  <View style={storyStyles.column}>
    {messageTypes.map((type) => (
      <MessageInfoText key={type} {...args} type={type} textColor={getColorByOption(theme, storyColor)} />
    ))}
  </View>
);

export const messageInfoTextStory: Story<MessageInfoTextArgs> = {
  title: 'MessageInfoText',
  Layout,
  args: {
    ...themedStoryDefaultArgs,
    message: 'The message body.',
    iconPosition: 'left',
    isMarkdown: false,
  },
  controls: themedStoryControls,
  variants: {
    LeftIcon: {},
    RightIcon: { message: 'Right sided icon', iconPosition: 'right' },
    WithMarkdown: { message: 'Message **with** markdown _enabled_.', isMarkdown: true },
  },
};
