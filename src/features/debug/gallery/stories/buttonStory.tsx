/*
 * Draws nine buttons, three modes times three icon settings, all with the same arguments from the
 * story. The colour choices are turned into colours first, the other arguments go to each Button
 * as they are, and presses land in the action log with their mode.
 */
import { ScrollView } from 'react-native';
import { Button, type ButtonProps } from '@/ui/components/Button';
import { Add } from '@/ui/theme/icons/actions';
import { useLogAction } from '../ActionLogContext';
import type { Story, ThemedStoryArgs } from '../Story';
import { getColorByOption } from '../storyColors';
import {
  interactiveColorControl,
  storyStyles,
  themedStoryControls,
  themedStoryDefaultArgs,
  useInteractiveColor,
} from '../themedStory';

type ButtonArgs = ThemedStoryArgs &
  Pick<ButtonProps, 'text' | 'type' | 'expanded' | 'active' | 'disabled' | 'loading' | 'hasShadow'> & {
    interactiveColorType: string;
  };

/**
 * No icon, then one on the left, then one on the right. The index becomes part of the React key,
 * as in "primary0".
 */
const icons: ButtonProps[] = [{}, { leftIcon: { svg: Add } }, { rightIcon: { svg: Add } }];

/**
 * The theme and the two colour choices are taken out so that args is left with Button props alone.
 * In the Button, mode, the colours and onPress follow the spreads and so win over them. The cast
 * to "secondary" affects the type only; primary and tertiary still reach the Button as values.
 */
function Layout({ theme, storyColor, interactiveColorType, ...args }: ButtonArgs) {
  const interactiveColor = useInteractiveColor(interactiveColorType);
  const backgroundColor = getColorByOption(theme, storyColor);
  const logAction = useLogAction();
  return (
    <ScrollView contentContainerStyle={storyStyles.column}>
      {(['primary', 'secondary', 'tertiary'] as const).map((mode) =>
        icons.map((icon, index) => (
          <Button
            key={mode + index}
            {...args}
            {...icon}
            mode={mode as 'secondary'}
            interactiveColor={interactiveColor}
            backgroundColor={backgroundColor}
            onPress={() => logAction(`onPress (${mode})`)}
            style={args.expanded && { alignSelf: 'stretch' }}
          />
        )),
      )}
    </ScrollView>
  );
}

/**
 * The variants differ in type alone, which reaches each Button through the spread args.
 */
export const buttonStory: Story<ButtonArgs> = {
  title: 'Button',
  Layout,
  args: { ...themedStoryDefaultArgs, text: 'text', interactiveColorType: '0' },
  controls: {
    ...themedStoryControls,
    interactiveColorType: interactiveColorControl,
    expanded: { type: 'boolean' },
    active: { type: 'boolean' },
    disabled: { type: 'boolean' },
    loading: { type: 'boolean' },
    hasShadow: { type: 'boolean' },
  },
  variants: { Large: { type: 'large' }, Small: { type: 'small' } },
};
