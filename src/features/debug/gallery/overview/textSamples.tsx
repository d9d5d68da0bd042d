/*
 * Gives the gallery its samples of text: one line for each name in textNames, three colours, a
 * piece of markdown and two headings, so a new text type turns up here by itself.
 */
import { ContentHeading } from '@/ui/components/ContentHeading';
import { ScreenHeading } from '@/ui/components/ScreenHeading';
import { ThemeText } from '@/ui/components/ThemeText';
import { textNames } from '@/ui/theme';
import type { SampleGroup } from './SampleGroup';

/**
 * The lines start at the left edge because a template literal keeps indentation, which can change
 * how markdown reads them.
 */
const markdown = `Tickets are **valid** in _all_ zones:

- on the bus
- on the ferry

1. Buy
2. Travel

Read more on [our pages](https://orv.example).`;

export const textSamples: SampleGroup = {
  title: 'Text',
  samples: () => ({
    'Text types': textNames.map((name) => (
      <ThemeText key={name} typography={name}>
        {name}
      </ThemeText>
    )),
    Colours: (['primary', 'secondary', 'disabled'] as const).map((name) => (
      <ThemeText key={name} color={name} aria-disabled={name === 'disabled'}>
        {name}
      </ThemeText>
    )),
    Markdown: <ThemeText isMarkdown>{markdown}</ThemeText>,
    ScreenHeading: <ScreenHeading text="My profile" />,
    ContentHeading: <ContentHeading text="Favourites" />,
  }),
};
