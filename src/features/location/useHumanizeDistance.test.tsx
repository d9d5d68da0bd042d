import { renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useHumanizeDistance } from './useHumanizeDistance';

test.each([
  [undefined, undefined],
  [0, undefined],
  [87.4, '87 m'],
  [1000, '1 km'],
  [1499, '1 km'],
  [1500, '2 km'],
])('%s metres read %s', (metres, text) => {
  expect(renderHook(() => useHumanizeDistance(metres)).result.current).toBe(text);
});
