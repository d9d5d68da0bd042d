import { expect, test } from 'vitest';
import { applyChanges } from './applyChanges';

const [bus, boat, tram] = ['bus', 'boat', 'tram'].map((id) => ({ id, isShown: true }));
const hiddenBoat = { ...boat!, isShown: false };

test.each([
  ['a choice', [bus!, boat!], [bus!, hiddenBoat], [bus!, boat!, tram!], [bus!, hiddenBoat, tram!]],
  ['a new order', [bus!, boat!], [boat!, bus!], [bus!, tram!, boat!], [boat!, bus!, tram!]],
  ['a removal', [bus!, boat!], [boat!], [bus!, boat!, tram!], [boat!, tram!]],
  ['an addition', [bus!], [bus!, boat!], [bus!, tram!], [bus!, boat!, tram!]],
  ['a choice for one that is gone', [bus!, boat!], [bus!, hiddenBoat], [bus!], [bus!]],
  ['a list that was never read', [], [], [bus!, boat!], [bus!, boat!]],
])('%s changes nothing else', (_, shown, wanted, stored, expected) => {
  expect(applyChanges(shown, wanted)(stored)).toEqual(expected);
});
