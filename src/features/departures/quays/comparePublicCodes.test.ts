import { expect, test } from 'vitest';
import { comparePublicCodes } from './comparePublicCodes';

test('numbers come first by their value, then letters, then what has no code', () => {
  const codes = ['FB', '', '10', 'A', '12B', '2', '0X', undefined];
  expect(codes.sort(comparePublicCodes)).toEqual(['0X', '2', '10', '12B', 'A', 'FB', '', undefined]);
});
