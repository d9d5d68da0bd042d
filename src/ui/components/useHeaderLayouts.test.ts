import { expect, test } from 'vitest';
import { doButtonsFit } from './useHeaderLayouts';

const element = (width: number, height = 20) => ({ width, height });

test.each([
  ['nothing is measured yet', {}, true],
  [
    'one button is not measured yet',
    { container: element(300), title: element(290), leftButton: element(60) },
    true,
  ],
  ['just enough room beside the wider button', layouts(170, 60, 40), true],
  ['one point too little', layouts(171, 60, 40), false],
  ['the wider button is on the right', layouts(171, 40, 60), false],
  ['no buttons', { ...layouts(290, 0, 0), leftButton: element(60, 0) }, true],
])('room for the buttons of a header: %s', (_, header, expected) => {
  expect(doButtonsFit(header)).toBe(expected);
});

function layouts(title: number, left: number, right: number) {
  return {
    container: element(300),
    title: element(title),
    leftButton: element(left),
    rightButton: element(right),
  };
}
