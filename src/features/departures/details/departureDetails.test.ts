import { expect, test } from 'vitest';
import type { ServiceJourneyCall } from '@/domain/transit/serviceJourneyTypes';
import { addMetadataToEstimatedCalls } from './departureDetails';

const calls = [0, 1, 2, 3, 4].map(
  (stopPositionInPattern) => ({ stopPositionInPattern }) as ServiceJourneyCall,
);

/** One letter for each stop, a capital where a group starts, and a bar behind its end. */
const draw = (from: number, to?: number) =>
  addMetadataToEstimatedCalls(calls, from, to)
    .map(({ metadata: { group, isStartOfGroup, isEndOfGroup } }) => {
      const letter = group[0]!;
      return (isStartOfGroup ? letter.toUpperCase() : letter) + (isEndOfGroup ? '|' : '');
    })
    .join('');

test.each([
  [0, undefined, 'Ttttt|'],
  [2, undefined, 'Pp|Ttt|'],
  [1, 3, 'P|Ttt|A|'],
  [2, 2, 'Pp|T|Aa|'],
  [2, 4, 'Pp|Ttt|'],
  [9, 4, 'Ppppp|'],
])('from stop %s to %s the journey falls into %s', (from, to, groups) => {
  expect(draw(from, to)).toBe(groups);
});
