/*
 * Joins a story to the panel that controls it, and holds the state that both need: the changed
 * arguments and the log of actions. Changes go up from the panel, are laid over the first
 * arguments of the variant, and come down again to the story and to the controls.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { tolkr } from '@/core/translations/commons';
import { BottomSheetContextProvider } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { ErrorBoundary } from '@/ui/components/ErrorBoundary';
import { type ThemeName, themes, useThemeContext } from '@/ui/theme';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ActionLogContext } from './ActionLogContext';
import { Panel, type PanelProps } from './Panel';
import { getVariant } from './stories';
import type { Story } from './Story';
import { ThemedStoryDecorator } from './themedStory';

type OpenStoryProps = Pick<PanelProps, 'name' | 'openStory'>;

/** A story above the panel that changes it, or opens another. */
export function OpenStory({ name, openStory }: OpenStoryProps) {
  const { story, firstArgs } = getVariant(name);
  const [changes, setChanges] = useState({});
  const [actions, setActions] = useState<string[]>([]);
  // Changes win over the first arguments: `{ theme: 'light' }` with a change of `{ theme: 'dark'
  // }` gives dark.
  const args = { ...firstArgs, ...changes };

  // This component stays mounted when the name changes, so without the two resets the next story
  // would start with the arguments and the log of the one before.
  const openOther = (otherName: string) => {
    setChanges({});
    setActions([]);
    openStory(otherName);
  };

  // The key mounts a new `StoryArea` for each name, so no state inside a component passes from one
  // story to the next. Both updaters build on the earlier value, so several calls before a render
  // are all kept.
  return (
    <>
      <View style={{ flex: 1 }}>
        <ActionLogContext value={(action) => setActions((earlier) => [action, ...earlier])}>
          <StoryArea key={name} story={story} args={args} />
        </ActionLogContext>
      </View>
      <Panel
        name={name}
        story={story}
        args={args}
        changeArgs={(change) => setChanges((earlier) => ({ ...earlier, ...change }))}
        actions={actions}
        openStory={openOther}
      />
    </>
  );
}

function StoryArea({ story: { Layout }, args }: { story: Story; args: Story['args'] }) {
  const themeState = useThemeContext();
  const { theme: themeName, language = 'en' } = args;
  // Replaces only the theme and its name, and passes on the rest of the surrounding theme state.
  // The boundary is around `Layout` alone, so an error caught there leaves the panel usable.
  return (
    <ThemeContext value={{ ...themeState, themeName, theme: themes[themeName as ThemeName] }}>
      <tolkr.LanguageProvider value={language}>
        <BottomSheetContextProvider>
          <ThemedStoryDecorator {...args}>
            <ErrorBoundary message="This story failed.">
              <Layout {...args} />
            </ErrorBoundary>
          </ThemedStoryDecorator>
        </BottomSheetContextProvider>
      </tolkr.LanguageProvider>
    </ThemeContext>
  );
}
