import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { SearchTime } from '@/domain/transit/callTypes';
import { DatePickerSheet } from '@/domain/transit/search-time/DatePickerSheet';
import { renderScreen } from '@/testing/renderScreen';
import { changeDay } from './changeDay';

const NOW = '2025-03-28T10:00:00.000Z';
const now: SearchTime = { option: 'now', date: NOW };
const at = (date: string): SearchTime => ({ option: 'departure', date });

beforeEach(() => void vi.useFakeTimers({ now: Date.parse(NOW) }));
afterEach(() => void vi.useRealTimers());

test.each([
  ['from now on, tomorrow begins at midnight', now, 1, at(new Date(2025, 2, 29).toISOString())],
  [
    'the day before keeps the time of day',
    at(new Date(2025, 2, 30, 13).toISOString()),
    -1,
    at(new Date(2025, 2, 29, 13).toISOString()),
  ],
  ['today is still ahead', at('2025-03-29T11:00:00.000Z'), -1, at('2025-03-28T11:00:00.000Z')],
  ['today is over', at('2025-03-29T09:00:00.000Z'), -1, now],
  [
    'a "now" of yesterday has moved on',
    { option: 'now', date: '2025-03-27T22:30:00.000Z' } satisfies SearchTime,
    1,
    at(new Date(2025, 2, 29).toISOString()),
  ],
])('%s', (_, searchTime, days, expected) => {
  expect(changeDay(searchTime, days)).toEqual(expected);
});

test('the wheels show the clocks of the chosen day, also when they change before it', async () => {
  const onSave = vi.fn();
  renderScreen(<DatePickerSheet options={[{ option: 'departure', text: 'Leave at' }]} onSave={onSave} />, {
    language: 'en',
  });
  const turn = async (name: string, key: 'ArrowUp' | 'ArrowDown', times: number) => {
    for (let time = 0; time < times; time++) {
      fireEvent.keyDown(screen.getByRole('spinbutton', { name }), { key });
      await act(() => vi.advanceTimersByTimeAsync(1000));
    }
  };
  const readWheels = () =>
    screen.getAllByRole('spinbutton').map((wheel) => wheel.getAttribute('aria-valuetext'));
  expect(readWheels()).toEqual(['Fri 28th Mar', '11', '00']);

  await turn('Hour', 'ArrowDown', 2);
  await turn('Day', 'ArrowUp', 4);
  expect(readWheels()).toEqual(['Tue 1st Apr', '09', '00']);
  fireEvent.click(screen.getByRole('button', { name: 'Confirm' }));
  expect(onSave).toHaveBeenCalledWith({ option: 'departure', date: '2025-04-01T07:00:00.000Z' });
});
