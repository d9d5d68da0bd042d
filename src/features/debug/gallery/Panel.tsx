/*
 * Draws a row of segments and, below it, the list that belongs to the chosen one. Which list is
 * open is the only state here; the story, its arguments and its log come in as props, and each
 * press or edit goes back out through `openStory` or `changeArgs`.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { RadioSegments } from '@/ui/components/RadioSegments';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ControlRow } from './ControlRow';
import { variantNames } from './stories';
import type { Control, Story, StoryArgument } from './Story';

/**
 * The order is that of the segments, and `activeIndex` is a position in this list.
 */
const panelNames = ['Stories', 'Controls', 'Actions', 'Hide'] as const;
type PanelName = (typeof panelNames)[number];

export interface PanelProps {
  /** Of the open story. */
  name: string;
  story: Story;
  args: Story['args'];
  /**
   * Takes only the arguments that change; the owner merges them into the earlier changes.
   */
  changeArgs: (change: Record<string, StoryArgument>) => void;
  /** What the component has called, the latest first. */
  actions: string[];
  openStory: (name: string) => void;
}

/** Chooses a story, changes its arguments, and tells what it does. */
export function Panel(props: PanelProps) {
  const styles = useStyles();
  const [panel, setPanel] = useState<PanelName>('Stories');
  const { color } = useThemeContext().theme;
  // With "Hide" the fixed height goes too, so the panel shrinks to its segments and the story gets
  // the room. The key on the `ScrollView` makes each list start at its top instead of where the
  // previous one was scrolled to.
  return (
    <View style={[styles.panel, panel !== 'Hide' && styles.open]}>
      <RadioSegments
        color={color.interactive[2]}
        activeIndex={panelNames.indexOf(panel)}
        options={panelNames.map((text) => ({ text, onPress: () => setPanel(text) }))}
      />
      {panel === 'Hide' ? null : (
        <ScrollView key={panel} keyboardShouldPersistTaps="handled">
          <Section>
            {panel === 'Stories' ? drawStories(props) : null}
            {panel === 'Controls' ? drawControls(props) : null}
            {panel === 'Actions' ? drawActions(props) : null}
          </Section>
        </ScrollView>
      )}
    </View>
  );
}

const drawStories = ({ name, openStory }: PanelProps) =>
  variantNames.map((variant) => (
    <LinkSectionItem
      key={variant}
      text={variant}
      active={variant === name}
      onPress={() => openStory(variant)}
    />
  ));

/**
 * Draws a row for each entry in `controls`, not for each argument, so an argument without a
 * control cannot be changed here. Each edit sends an object with one key.
 */
const drawControls = ({ story, args, changeArgs }: PanelProps) =>
  Object.entries(story.controls as Record<string, Control>).map(([argument, control]) => (
    <ControlRow
      key={argument}
      name={argument}
      control={control}
      value={args[argument]}
      onChange={(value: StoryArgument) => changeArgs({ [argument]: value })}
    />
  ));

/**
 * Keys count from the oldest action, so a row keeps its key when a new one comes in on top: three
 * actions have the keys 3, 2 and 1, and a fourth gets 4. The text for an empty log gets 0.
 */
const drawActions = ({ actions }: PanelProps) =>
  (actions.length > 0 ? actions : ['Nothing has been pressed yet.']).map((action, index) => (
    <GenericSectionItem key={actions.length - index}>
      <ThemeText>{action}</ThemeText>
    </GenericSectionItem>
  ));

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  panel: { gap: spacing.medium, padding: spacing.medium },
  open: { height: '45%' },
}));
