/*
 * Shows the headers of screens with their different buttons, one below the other. Nothing here
 * navigates, as the buttons get a handler that does nothing.
 */
import { AnimatedScreenHeader } from '@/ui/components/AnimatedScreenHeader';
import { ScreenHeader, type ScreenHeaderProps } from '@/ui/components/ScreenHeader';
import type { SampleGroup } from './SampleGroup';

const noop = () => undefined;
/**
 * `as const` keeps `type` the literal "back" instead of any string, which the header props need to
 * tell the buttons apart.
 */
const back = { type: 'back', withIcon: true, onPress: noop } as const;

/**
 * Titles are the keys, so each must be unique. The last one is long on purpose between two
 * buttons.
 */
const headers: ScreenHeaderProps[] = [
  { title: 'Departures' },
  { title: 'Settings', leftButton: back },
  {
    title: 'Ticket',
    leftButton: { type: 'close', withIcon: true, onPress: noop },
    rightButton: { type: 'info' },
  },
  {
    title: 'New favourite',
    leftButton: { type: 'cancel', onPress: noop },
    rightButton: { type: 'custom', text: 'Save', onPress: noop },
  },
  {
    title: 'Storhamn rutebilstasjon to Fagernes hurtigbåtkai',
    leftButton: back,
    rightButton: { type: 'skip', onPress: noop },
  },
];

export const headerSamples: SampleGroup = {
  title: 'Headers',
  // `setFocusOnLoad` is off in all of them, and comes after the spread so that no entry can turn
  // it on. Many headers load at once here, and none should take the focus.
  samples: ({ color }) => ({
    ScreenHeader: headers.map((header) => (
      <ScreenHeader key={header.title} {...header} setFocusOnLoad={false} />
    )),
    'On an accent colour': (
      <ScreenHeader
        title="My profile"
        leftButton={back}
        color={color.background.accent[3]}
        setFocusOnLoad={false}
      />
    ),
    AnimatedScreenHeader: (
      <AnimatedScreenHeader title="Travel search" leftButton={back} setFocusOnLoad={false} />
    ),
  }),
};
