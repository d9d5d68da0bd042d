/*
 * Places a Snackbar inside a gray area that stands for the screen, with a hint below it on how to
 * read the result. Layout gathers the flat args of the controls into the nested props that the
 * Snackbar takes, and logs presses on its action button.
 */
import { View } from 'react-native';
import { Snackbar, type SnackbarProps } from '@/ui/components/Snackbar';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { useLogAction } from '../ActionLogContext';
import type { Story, ThemedStoryArgs } from '../Story';
import { themedStoryControls, themedStoryDefaultArgs } from '../themedStory';

/**
 * Title, description and button text are flat strings here because a text control edits a single
 * value. Layout builds textContent and actionButton from them.
 */
type SnackbarArgs = ThemedStoryArgs &
  Pick<SnackbarProps, 'position' | 'isDismissable' | 'customVisibleDurationMS'> & {
    title?: string;
    description: string;
    actionButtonText?: string;
    /** Of the button that the variant itself has. */
    ownButtonText?: string;
  };

function Layout({
  theme,
  storyColor: _color,
  title,
  description,
  actionButtonText,
  ownButtonText,
  ...args
}: SnackbarArgs) {
  const logAction = useLogAction();
  // Uses || rather than ??, so that a cleared text field counts as no text. With '' and an own
  // text of 'Action' the button reads "Action"; when both are empty or undefined there is no
  // button at all.
  const text = actionButtonText || ownButtonText;
  return (
    <>
      <View style={[styles.screen, { backgroundColor: theme === 'light' ? '#eee' : '#333' }]}>
        <Snackbar
          {...args}
          textContent={{ title, description }}
          actionButton={text ? { text, onPress: () => logAction('onPress'), expanded: false } : undefined}
        />
      </View>
      <ThemeText color="secondary" style={styles.hint}>
        When the Snackbar shows outside of this gray area, it means that it is not visible when in use in the
        app.
      </ThemeText>
    </>
  );
}

/**
 * The screen takes half of the free height, which leaves room around it where a misplaced Snackbar
 * can be seen.
 */
const styles = StyleSheet.create({
  screen: { flex: 0.5, justifyContent: 'center' },
  hint: { width: '50%', alignSelf: 'center', textAlign: 'center', opacity: 0.5 },
});

/**
 * ownButtonText has no control, so that typing in actionButtonText replaces the text of the
 * Maximal variant and clearing it brings "Action" back.
 */
export const snackbarStory: Story<SnackbarArgs> = {
  title: 'Snackbar',
  Layout,
  args: {
    ...themedStoryDefaultArgs,
    title: 'The Title',
    description: 'An amazing description',
    position: 'top',
    isDismissable: false,
  },
  controls: {
    ...themedStoryControls,
    title: { type: 'text' },
    description: { type: 'text' },
    position: { type: 'radio', options: ['top', 'bottom'] },
    actionButtonText: { type: 'text' },
    isDismissable: { type: 'boolean' },
    customVisibleDurationMS: { type: 'number' },
  },
  variants: {
    Minimal: { title: undefined, description: 'Some short description here' },
    Maximal: {
      description: 'Some rather long and detailed description right here',
      isDismissable: true,
      ownButtonText: 'Action',
    },
  },
};
