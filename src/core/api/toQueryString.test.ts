import { expect, test } from 'vitest';
import { toQueryString } from './toQueryString';

test('repeats keys, encodes texts and leaves out what has no value', () => {
  const query = {
    ids: ['NSR:Quay:1', 'a b&c'],
    none: [],
    limit: 0,
    isLive: false,
    startTime: new Date(Date.UTC(2026, 0, 2, 3, 4, 5)),
    cursor: undefined,
  };
  expect(toQueryString(query)).toBe(
    'ids=NSR%3AQuay%3A1&ids=a%20b%26c&limit=0&isLive=false&startTime=2026-01-02T03%3A04%3A05.000Z',
  );
});
