/*
 * Shows one MessageInfoBox for each message type, stacked in a scrolling column, so that a single
 * set of args can be compared across the types. The args go straight to the box, apart from two
 * switches that Layout turns into callbacks which write to the action log.
 */
import { ScrollView } from 'react-native';
import { MessageInfoBox, type MessageInfoBoxProps } from '@/ui/components/MessageInfoBox';
import { useLogAction } from '../ActionLogContext';
import { messageTypes } from '../messageTypes';
import type { Story, ThemedStoryArgs } from '../Story';
import { storyStyles, themedStoryControls, themedStoryDefaultArgs } from '../themedStory';

type MessageInfoBoxArgs = ThemedStoryArgs &
  Pick<MessageInfoBoxProps, 'message' | 'title' | 'noStatusIcon' | 'isMarkdown'> & {
    /**
     * Stands in for onDismiss, because a boolean control can't supply a function.
     */
    dismissible?: boolean;
    pressable?: boolean;
  };

/**
 * The theme args and both switches are picked out here so that `args` holds nothing but props of
 * the box. Whatever is added to MessageInfoBoxArgs without being picked out reaches each box.
 */
function Layout({ theme: _theme, storyColor: _color, dismissible, pressable, ...args }: MessageInfoBoxArgs) {
  const logAction = useLogAction();
  return (
    <ScrollView contentContainerStyle={storyStyles.column}>
      {messageTypes.map((type) => (
        <MessageInfoBox
          key={type}
          {...args}
          type={type}
          onDismiss={dismissible ? () => logAction(`onDismiss (${type})`) : undefined}
          onPressConfig={
            pressable ? { text: 'Press me!', action: () => logAction(`onPress (${type})`) } : undefined
          }
        />
      ))}
    </ScrollView>
  );
}

export const messageInfoBoxStory: Story<MessageInfoBoxArgs> = {
  title: 'MessageInfoBox',
  Layout,
  args: { ...themedStoryDefaultArgs, message: 'The message body.', title: 'The message title' },
  controls: { ...themedStoryControls, dismissible: { type: 'boolean' }, pressable: { type: 'boolean' } },
  variants: {
    Standard: {},
    Minimal: { title: undefined, noStatusIcon: true },
    Maximal: {
      dismissible: true,
      pressable: true,
      isMarkdown: true,
      message: 'Message **with** markdown _enabled_.',
    },
  },
};
