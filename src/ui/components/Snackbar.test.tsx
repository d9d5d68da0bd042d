import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Snackbar, type SnackbarProps, useSnackbar } from './Snackbar';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

function renderSnackbar(props: SnackbarProps, isScreenReaderEnabled = false) {
  function Screen() {
    const { snackbarProps, showSnackbar, hideSnackbar } = useSnackbar();
    return (
      <>
        <Text onPress={() => showSnackbar(props)}>Show</Text>
        <Text onPress={hideSnackbar}>Hide</Text>
        <Snackbar {...snackbarProps} />
      </>
    );
  }
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <AccessibilityContext value={{ isScreenReaderEnabled }}>
        <Screen />
      </AccessibilityContext>
    </SafeAreaProvider>,
  );
}

const press = (text: string) => fireEvent.click(screen.getByText(text));
const ignoringAnnouncements = { ignore: '[aria-live] *' };
const isVisible = (text: string) =>
  screen
    .queryAllByText(text, ignoringAnnouncements)
    .some((element) => !element.closest('[aria-hidden=true]'));

test.each([
  ['short text, 5 s', { textContent: { title: 'No parking' } }, 5300],
  ['120 characters, 12 s', { textContent: { title: 'a'.repeat(30), description: 'b'.repeat(90) } }, 12_300],
  ['a time of its own', { textContent: { title: 'c'.repeat(100) }, customVisibleDurationMS: 2000 }, 2300],
])('a message goes by itself: %s', async (_, props, duration) => {
  renderSnackbar(props);
  press('Show');
  await wait(duration - 1);
  expect(isVisible(props.textContent.title)).toBe(true);
  await wait(1);
  expect(isVisible(props.textContent.title)).toBe(false);
});

test('the same message shown again gets its full time again', async () => {
  renderSnackbar({ textContent: { title: 'No parking' }, position: 'bottom' });
  press('Show');
  await wait(4000);
  press('Show');
  await wait(4000);
  expect(isVisible('No parking')).toBe(true);

  press('Hide');
  expect(isVisible('No parking')).toBe(false);
  press('Show');
  expect(isVisible('No parking')).toBe(true);
});

test('with a screen reader a message stays until it is closed', async () => {
  renderSnackbar({ textContent: { title: 'No parking' } }, true);
  press('Show');
  await wait(60_000);
  expect(isVisible('No parking')).toBe(true);
  fireEvent.click(screen.getByTestId('closeSnackbarButton'));
  expect(screen.queryByText('No parking', ignoringAnnouncements)).toBeNull();
});

test('an action runs once, and takes the message away', () => {
  const onPress = vi.fn();
  renderSnackbar({ textContent: { title: 'Deleted' }, actionButton: { text: 'Undo', onPress } });
  press('Show');
  const [undo] = screen.getAllByText('Undo').filter((button) => !button.closest('[aria-hidden=true]'));
  fireEvent.click(undo!);
  fireEvent.click(undo!);
  expect(onPress).toHaveBeenCalledOnce();
  expect(isVisible('Deleted')).toBe(false);
});
