/*
 * These tests run the sheet's provider, container and header together in a DOM. Each Opener is a
 * button on the screen that opens a sheet with its own title. The tests press buttons by their
 * visible text and then look for the dialog role, which the panel carries only while it is open.
 * So a closed sheet counts as gone at once, though it may still be sliding out.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useRef } from 'react';
import { type View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import { Button } from '../Button';
import { BottomSheetContainer } from './BottomSheetContainer';
import { BottomSheetContextProvider, useBottomSheetContext } from './BottomSheetContext';

interface OpenerProps {
  title: string;
  onClose?: () => void;
  hasBackdrop?: boolean;
}

/**
 * The same reference goes to the button and to `open`, so the button that opened the sheet is the
 * one to get the focus back.
 */
function Opener({ title, onClose, hasBackdrop }: OpenerProps) {
  const { open } = useBottomSheetContext();
  const ref = useRef<View>(null);
  return (
    <Button
      ref={ref}
      text={`Open ${title}`}
      onPress={() => open(() => <BottomSheetContainer title={title} onClose={onClose} />, ref, hasBackdrop)}
    />
  );
}

function renderOpeners(onClose?: () => void) {
  render(
    <BottomSheetContextProvider>
      <Opener title="Filters" onClose={onClose} />
      <Opener title="Time" />
      <Opener title="Stop" hasBackdrop={false} />
    </BottomSheetContextProvider>,
  );
}

/**
 * Finds by text and not by role, since a role query skips what is hidden from the screen reader.
 * That lets a test press an opener while another sheet covers the app.
 */
const press = (text: string) => fireEvent.click(screen.getByText(text));

test('the sheet takes the focus, closes with Escape and gives the focus back', async () => {
  renderOpeners();
  press('Open Filters');
  const dialog = screen.getByRole('dialog', { name: 'Filters' });
  await waitFor(() => expect(dialog.contains(document.activeElement)).toBe(true));
  // The button is still drawn, but the hidden app around it keeps it out of a role query.
  expect(screen.queryByRole('button', { name: 'Open Filters' })).toBeNull();

  fireEvent.keyDown(document.activeElement!, { key: 'Escape' });
  expect(screen.queryByRole('dialog')).toBeNull();
  await waitFor(() => expect(document.activeElement?.textContent).toBe('Open Filters'));
});

test('another sheet takes the place of the open one', () => {
  const onClose = vi.fn();
  renderOpeners(onClose);
  press('Open Time');
  press('Open Filters');
  expect(screen.getByRole('dialog', { name: 'Filters' })).toBeTruthy();
  // The text must match as a whole, so the button "Open Time" does not count here.
  expect(screen.queryByText('Time')).toBeNull();

  fireEvent.click(screen.getByTestId('closeButton'));
  expect(onClose).toHaveBeenCalledOnce();
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a sheet that fails can be closed, and the next one is drawn', async () => {
  vi.spyOn(console, 'error').mockReturnValue(); // React tells of the failure, too.
  vi.spyOn(errorReporter, 'notify').mockReturnValue(undefined);
  // Throws while it is drawn, not in the press handler, because an error boundary catches only the
  // former.
  const Broken = () => {
    throw new Error('No zone');
  };
  function OpenBroken() {
    const { open } = useBottomSheetContext();
    return <Button text="Open Broken" onPress={() => open(() => <Broken />)} />;
  }
  render(
    <BottomSheetContextProvider>
      <OpenBroken />
      <Opener title="Time" />
    </BottomSheetContextProvider>,
  );
  press('Open Broken');
  // The failure box stands inside an element with the title's id, so its text names the dialog
  // although no header was drawn.
  const dialog = screen.getByRole('dialog', { name: /Noe gikk galt/ });
  await waitFor(() => expect(dialog.contains(document.activeElement)).toBe(true));
  press('Open Time');
  expect(screen.getByRole('dialog', { name: 'Time' })).toBeTruthy();

  press('Open Broken');
  press('Tilbake');
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('beside a sheet without a backdrop the screen can be used, and is read', () => {
  renderOpeners();
  press('Open Stop');
  expect(screen.getByRole('dialog', { name: 'Stop' })).toBeTruthy();
  // Being found by role shows that the button is read; having no inert ancestor shows that it can
  // be used.
  expect(screen.getByRole('button', { name: 'Open Filters' }).closest('[inert]')).toBeNull();
});

test('a press beside the sheet closes it, but not the second one of a double press', () => {
  vi.useFakeTimers();
  // Registered before anything can fail, so later tests get real timers back in either case.
  onTestFinished(() => void vi.useRealTimers());
  renderOpeners();
  press('Open Time');
  fireEvent.click(screen.getByRole('button', { name: 'Bakgrunn' }));
  expect(screen.getByRole('dialog', { name: 'Time' })).toBeTruthy();

  // Longer than the 400 ms of the slide. `act` lets React draw what the timers changed before the
  // next press.
  act(() => vi.advanceTimersByTime(500));
  fireEvent.click(screen.getByRole('button', { name: 'Bakgrunn' }));
  expect(screen.queryByRole('dialog')).toBeNull();
});
