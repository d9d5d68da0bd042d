/*
 * Drives the whole gallery through its visible texts in one long test: it opens a story, changes
 * its arguments in the panel, reads the action log, and mounts the screen a second time. The steps
 * build on one another, so their order matters.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { GalleryScreen } from './GalleryScreen';

const open = () =>
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <GalleryScreen onLeave={vi.fn()} />
    </SafeAreaProvider>,
  );

/** A snackbar has its texts at the top and at the bottom, and shows one of them. */
const getFirst = (text: string) => screen.getAllByText(text)[0]!;
const press = (text: string) => fireEvent.click(getFirst(text));
const colorOf = (text: string) => getComputedStyle(getFirst(text)).color;

// Only the part around the story takes its theme, so "Back to app" serves as the fixed colour to
// compare with. `getFirst` throws when nothing matches and so asserts by itself, and "Action" does
// not match the tab "Actions", since a string must match the full text. After `cleanup` the state
// of the components is gone, so the story can open again only from what was kept outside them.
test('a story follows its controls, tells of its actions, and is open again next time', async () => {
  open();
  fireEvent.click(await screen.findByText('Snackbar, Maximal'));
  press('Controls');
  expect(colorOf('The Title')).toBe(colorOf('Back to app'));
  press('dark');
  expect(colorOf('The Title')).not.toBe(colorOf('Back to app'));

  getFirst('Action');
  fireEvent.change(screen.getByLabelText('actionButtonText'), { target: { value: 'Undo' } });
  expect(screen.queryByText('Action')).toBeNull();
  fireEvent.change(screen.getByLabelText('customVisibleDurationMS'), { target: { value: '60000' } });
  press('Undo');
  press('Actions');
  getFirst('onPress');
  press('Controls');
  screen.getByDisplayValue('60000');

  cleanup();
  open();
  await screen.findAllByText('Some rather long and detailed description right here');
});
