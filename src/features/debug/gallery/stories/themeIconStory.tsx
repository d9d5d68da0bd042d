/*
 * Draws a single ThemeIcon, picked by name, in the chosen story colour and size, with an optional
 * notification dot. The select controls deliver plain strings, which Layout turns into an icon, a
 * surface and the colours of the dot.
 */
import { View } from 'react-native';
import { useThemeContext } from '@/ui/theme';
import type { IconSize } from '@/ui/theme/NotificationIndicator';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { iconsByName } from '../iconsByName';
import type { Story, ThemedStoryArgs } from '../Story';
import { getColorByOption } from '../storyColors';
import { storyStyles, themedStoryControls, themedStoryDefaultArgs } from '../themedStory';

interface ThemeIconArgs extends ThemedStoryArgs {
  /**
   * A key of iconsByName. Layout looks it up without a fallback, so the name has to exist there.
   */
  svg: string;
  size: IconSize;
  /** A status, with or without a border around the dot. */
  notification?: string;
}

function Layout({ theme, storyColor, svg, size, notification }: ThemeIconArgs) {
  const { color } = useThemeContext().theme;
  // The first word is the status: 'error with border' gives 'error', and since that differs from
  // the whole option the dot gets a background colour as its border. Plain 'error' equals its
  // status and gets none. The cast is narrower than the options, which include 'warning' and
  // 'valid'; it is there to index color.status.
  const status = notification?.split(' ')[0] as 'error' | undefined;
  return (
    <View style={storyStyles.column}>
      <ThemeIcon
        svg={iconsByName[svg]!}
        size={size}
        color={getColorByOption(theme, storyColor)}
        notification={
          status && {
            color: color.status[status].primary,
            backgroundColor: notification === status ? undefined : color.background.neutral[0],
          }
        }
      />
    </View>
  );
}

export const themeIconStory: Story<ThemeIconArgs> = {
  title: 'ThemeIcon',
  Layout,
  args: { ...themedStoryDefaultArgs, svg: 'Logo', size: 'large' },
  controls: {
    ...themedStoryControls,
    size: { type: 'select', options: ['large', 'normal', 'small', 'xSmall'] },
    notification: {
      type: 'select',
      options: ['error', 'warning', 'valid', 'error with border', 'warning with border', 'valid with border'],
    },
    svg: { type: 'select', options: Object.keys(iconsByName) },
  },
  variants: { Basic: {} },
};
