import { expect, test } from 'vitest';
import { getNewFilterState } from './getNewFilterState';
import { parseMapFilter } from './parseMapFilter';

const nothing = { mobility: {} };

test.each([
  ['no JSON', 'SCOOTER', nothing],
  ['a filter of an older kind', '{"vehicles":{"showVehicles":false}}', nothing],
  ['a kind that does not exist', '{"mobility":{"SCOOTER":{"showAll":true},"ROCKET":{}}}', nothing],
  [
    'missing and unknown members',
    '{"mobility":{"SCOOTER":{"color":"red"},"CAR":{"operators":["a"]}},"x":1}',
    {
      mobility: {
        SCOOTER: { showAll: false, operators: [] },
        CAR: { showAll: false, operators: ['a'] },
      },
    },
  ],
])('reads a stored filter with %s', (_, text, filter) => {
  expect(parseMapFilter(text)).toEqual(filter);
});

const all = { showAll: true, operators: [] };
const some = (...operators: string[]) => ({ showAll: false, operators });

test.each([
  ['the only one on', true, 'a', undefined, ['a'], all],
  ['the only one off', false, 'a', all, ['a'], some()],
  ['one of all off', false, 'b', all, ['a', 'b', 'c'], some('a', 'c')],
  ['the last one on', true, 'c', some('a', 'b'), ['a', 'b', 'c'], all],
  ['one on that is on', true, 'a', some('a'), ['a', 'b'], some('a')],
  ['one of some off', false, 'a', some('a', 'b'), ['a', 'b', 'c'], some('b')],
])('switching %s', (_, isOn, id, before, operators, after) => {
  expect(
    getNewFilterState(
      isOn,
      id,
      before,
      operators.map((operatorId) => ({ id: operatorId })),
    ),
  ).toEqual(after);
});
