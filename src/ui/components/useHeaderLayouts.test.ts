import { expect, test } from 'vitest';
import { placeTitle } from './useHeaderLayouts';

const element = (width: number, height = 20) => ({ width, height });

test.each([
  ['nothing is measured yet', {}, true, 0],
  [
    'one button is not measured yet',
    { container: element(300), title: element(290), leftButton: element(60) },
    true,
    0,
  ],
  ['just enough room in the middle', layouts(148, 60, 40), true, 0],
  ['the title makes room for a wider button on the left', layouts(158, 60, 40), true, 5],
  ['the title makes room for a wider button on the right', layouts(158, 40, 60), true, -5],
  ['just enough room between the buttons', layouts(168, 60, 40), true, 10],
  ['one point too little', layouts(169, 60, 40), false, 0],
  ['no buttons', { ...layouts(290, 0, 0), leftButton: element(60, 0) }, true, 0],
])('room for the buttons of a header: %s', (_, header, doButtonsFit, titleShift) => {
  expect(placeTitle(header)).toEqual({ doButtonsFit, titleShift });
});

function layouts(title: number, left: number, right: number) {
  return {
    container: element(300),
    title: element(title),
    leftButton: element(left),
    rightButton: element(right),
  };
}
