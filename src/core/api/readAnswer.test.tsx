import { beforeEach, expect, test, vi } from 'vitest';
import { z } from 'zod';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { listOfWhatFits, listUnlessNoneFits, readAnswer, textOf, timeText } from './readAnswer';
import { UnreadableAnswerError } from './UnreadableAnswerError';

vi.mock('@/core/error-reporting/errorReporting');
beforeEach(() => void vi.mocked(notifyBugsnag).mockClear());

const Leg = z.object({ mode: textOf<'bus' | 'tram'>(), startTime: timeText });
const Trips = listOfWhatFits(z.object({ legs: z.array(Leg) }));
const bus = { mode: 'bus', startTime: '2026-01-02T03:04:05Z' };

test('a trip without one of its legs is left out whole, and reported once without what it held', () => {
  const answer = [{ legs: [bus] }, { legs: [bus, { ...bus, startTime: 'secret' }] }, null, { legs: [] }];
  expect(readAnswer(Trips, answer)).toEqual([{ legs: [bus] }, { legs: [] }]);
  expect(readAnswer(Trips, answer)).toHaveLength(2);
  expect(notifyBugsnag).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(vi.mocked(notifyBugsnag).mock.calls)).not.toContain('secret');
});

test('what an enumeration does not know yet passes', () => {
  expect(readAnswer(Leg, { ...bus, mode: 'airship', unknown: 1 })).toEqual({ ...bus, mode: 'airship' });
});

test('a list in which nothing fits does not pass for an empty one', () => {
  const Legs = listUnlessNoneFits(Leg);
  expect(readAnswer(Legs, [])).toEqual([]);
  expect(readAnswer(Legs, [{}, bus])).toEqual([bus]);
  expect(() => readAnswer(Legs, [{}])).toThrow(UnreadableAnswerError);
});

test.each([null, {}, 'Bad gateway'])('%j in place of a list fails', (answer) => {
  expect(() => readAnswer(Trips, answer)).toThrow(UnreadableAnswerError);
});
