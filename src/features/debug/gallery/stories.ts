/*
 * Collects the gallery's stories and flattens their variants into one map from a name to the story
 * and its starting arguments. variantNames gives the names to choose from, and getVariant looks
 * one up again.
 */
import { allComponentsStory } from './stories/allComponentsStory';
import { borderedInfoBoxStory } from './stories/borderedInfoBoxStory';
import { buttonStory } from './stories/buttonStory';
import { messageInfoBoxStory } from './stories/messageInfoBoxStory';
import { messageInfoTextStory } from './stories/messageInfoTextStory';
import { sectionStory } from './stories/sectionStory';
import { snackbarStory } from './stories/snackbarStory';
import { themeIconStory } from './stories/themeIconStory';
import { themeTextStory } from './stories/themeTextStory';
import { tileWithButtonStory } from './stories/tileWithButtonStory';
import type { Story } from './Story';

/**
 * The order here sets the order of variantNames, since a Map keeps insertion order.
 */
const stories: Story[] = [
  allComponentsStory,
  borderedInfoBoxStory,
  buttonStory,
  messageInfoBoxStory,
  messageInfoTextStory,
  sectionStory,
  snackbarStory,
  themeIconStory,
  themeTextStory,
  tileWithButtonStory,
];

/** By names such as "ThemeText", and "Button, Small" where there are several. */
const variants = new Map(
  stories.flatMap((story) => {
    const { title, args } = story;
    // The changes of a variant are spread after args and so win over them: "Button, Large" starts
    // with the args of its story plus type "large".
    const entries = Object.entries(story.variants);
    return entries.map(([variant, changes]) => [
      entries.length > 1 ? `${title}, ${variant}` : title,
      { story, firstArgs: { ...args, ...changes } },
    ]);
  }),
);

export const variantNames = [...variants.keys()];

/**
 * The ! only removes undefined from the type, so the name must be one of variantNames.
 */
export const getVariant = (name: string) => variants.get(name)!;
