import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useRef } from 'react';
import { View } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { StorageModelKeysEnum } from '@/core/storage/storage';
import { Surroundings } from '@/testing/Surroundings';
import { type OneTimePopOverKey } from './OneTimePopOverTexts';
import { placePopOver } from './placePopOver';
import { usePopOverContext } from './PopOverContext';
import { useOneTimePopover } from './useOneTimePopover';

const FILTER = 'trip-search-flexible-transport-dismissed';
const NEWS = 'on-behalf-of-new-feature-introduction';
const SENT_TICKETS = 'on-behalf-of-sent-tickets-button';

const store = (...keys: OneTimePopOverKey[]) =>
  localStorage.setItem(StorageModelKeysEnum.OneTimePopOver, JSON.stringify(keys));
const readStore = () => JSON.parse(localStorage.getItem(StorageModelKeysEnum.OneTimePopOver) ?? '[]');

function Screen({ withAnchor = true }) {
  const target = useRef<View>(null);
  const { addPopOver } = usePopOverContext();
  const { setPopOverSeen } = useOneTimePopover();
  return (
    <>
      {withAnchor ? <View ref={target} testID="anchor" /> : null}
      {([FILTER, NEWS, SENT_TICKETS] as const).map((oneTimeKey) => (
        <button key={oneTimeKey} onClick={() => addPopOver({ oneTimeKey, target })}>
          {oneTimeKey}
        </button>
      ))}
      <button onClick={() => void setPopOverSeen(SENT_TICKETS)}>Seen</button>
    </>
  );
}

const App = ({ isScreenReaderEnabled = false, withAnchor = true }) => (
  <Surroundings language="en" isScreenReaderEnabled={isScreenReaderEnabled}>
    <Screen withAnchor={withAnchor} />
  </Surroundings>
);

const start = async (props = {}) => {
  const app = render(<App {...props} />);
  await act(async () => {});
  return app;
};
const press = (...names: string[]) =>
  act(async () => names.forEach((name) => fireEvent.click(screen.getByText(name))));
const close = () => act(async () => void fireEvent.click(screen.getByTestId('closePopover')));

beforeEach(() => {
  localStorage.clear();
  vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(10, 10, 50, 50));
});

test('popovers show one after the other, each once', async () => {
  store(SENT_TICKETS);
  await start();
  await press(NEWS, SENT_TICKETS, FILTER, NEWS);
  expect(screen.getByRole('dialog', { name: 'New!' })).toBeTruthy();
  await close();
  await screen.findByRole('dialog', { name: 'Filter is turned off' });
  await close();
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(readStore()).toEqual([SENT_TICKETS, NEWS, FILTER]);
  await press(NEWS);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('after Escape the keyboard goes on at what the popover pointed at', async () => {
  await start();
  await press(NEWS);
  await act(async () => void fireEvent.keyDown(document.activeElement!, { key: 'Escape' }));
  await waitFor(() => expect(document.activeElement).toBe(screen.getByTestId('anchor')));
});

test('a popover that its screen has marked as seen still shows this time', async () => {
  await start();
  await press(SENT_TICKETS, 'Seen');
  expect(readStore()).toEqual([SENT_TICKETS]);
  expect(screen.getByRole('dialog', { name: 'Looking for sent tickets?' })).toBeTruthy();
});

test('popovers wait for a screen reader to be switched off', async () => {
  const { rerender } = await start({ isScreenReaderEnabled: true });
  await press(NEWS);
  expect(screen.queryByRole('dialog')).toBeNull();
  rerender(<App />);
  expect(screen.getByRole('dialog')).toBeTruthy();
});

test('a popover whose element has gone makes room, and may come another time', async () => {
  await start({ withAnchor: false });
  await press(NEWS);
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(readStore()).toEqual([]);
});

const room = { x: 12, y: 40, width: 366, height: 780 };
const bubble = { width: 200, height: 100 };

test.each([
  ['below, in the middle', { x: 180, y: 200, width: 20, height: 20 }, { left: 90, top: 234, isBelow: true }],
  ['above at the foot', { x: 180, y: 780, width: 20, height: 20 }, { left: 90, top: 666, isBelow: false }],
  ['inside at the edge', { x: 350, y: 50, width: 20, height: 20 }, { left: 178, top: 84, pointerLeft: 165 }],
])('a popover stands %s', (_name, anchor, place) => {
  expect(placePopOver(anchor, room, bubble)).toMatchObject(place);
});
