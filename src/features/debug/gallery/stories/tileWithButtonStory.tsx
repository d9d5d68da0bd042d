/*
 * Shows a TileWithButton around a plain orange block, in either mode and in a selectable
 * interactive colour. The colour travels as a key from the control to Layout, where a hook looks
 * it up in the current theme. Presses are written to the action log.
 */
import { View } from 'react-native';
import { TileWithButton } from '@/ui/components/TileWithButton';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { useLogAction } from '../ActionLogContext';
import type { Story, ThemedStoryArgs } from '../Story';
import {
  interactiveColorControl,
  storyStyles,
  themedStoryControls,
  themedStoryDefaultArgs,
  useInteractiveColor,
} from '../themedStory';

interface TileWithButtonArgs extends ThemedStoryArgs {
  mode: 'compact' | 'spacious';
  /**
   * A string, since the options come from Object.keys: '0' leads to color.interactive[0]. It must
   * be one of those keys, because the lookup has no fallback.
   */
  interactiveColorType: string;
}

function Layout({ mode, interactiveColorType }: TileWithButtonArgs) {
  const interactiveColor = useInteractiveColor(interactiveColorType);
  const logAction = useLogAction();
  // The row direction swaps the axes of the shared column style, so justifyContent now centres the
  // tile horizontally and alignItems vertically.
  return (
    <View style={[storyStyles.column, { flexDirection: 'row' }]}>
      <TileWithButton
        mode={mode}
        interactiveColor={interactiveColor}
        accessibilityLabel="Accessibility label"
        buttonText="Button text"
        buttonSvg={ArrowRight}
        onPress={() => logAction('onPress')}
      >
        <View style={{ width: 100, height: 50, backgroundColor: 'orange' }} />
      </TileWithButton>
    </View>
  );
}

export const tileWithButtonStory: Story<TileWithButtonArgs> = {
  title: 'TileWithButton',
  Layout,
  args: { ...themedStoryDefaultArgs, mode: 'compact', interactiveColorType: '0' },
  controls: {
    ...themedStoryControls,
    mode: { type: 'select', options: ['compact', 'spacious'] },
    interactiveColorType: interactiveColorControl,
  },
  variants: { Compact: { mode: 'compact' }, Spacious: { mode: 'spacious' } },
};
