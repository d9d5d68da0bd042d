/*
 * Runs the hook in a small row and checks how many boxes stay as the room changes. Layout is
 * faked: the row measures 50 for each box it holds, other elements measure `room`, and
 * `reportLayout` plays the part of the layout event.
 */
import { act, render, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { useFittedCount } from './useFittedCount';

const BOX_WIDTH = 50;
const boxes = [1, 2, 3, 4, 5, 6, 7];

let room: number;
let reportLayout: () => void;

function Row() {
  const { count, roomRef, rowRef, onRoomLayout } = useFittedCount(boxes);
  useEffect(() => {
    reportLayout = () => onRoomLayout({ nativeEvent: { layout: { width: room } } } as LayoutChangeEvent);
  });
  return (
    <View ref={roomRef}>
      <View ref={rowRef} testID="row">
        {boxes.slice(0, count).map((box) => (
          <View key={box} />
        ))}
      </View>
    </View>
  );
}

test('a row keeps the boxes that have room beside each other, and always one', () => {
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockImplementation(function (this: HTMLElement) {
    return this.dataset.testid === 'row' ? this.childElementCount * BOX_WIDTH : room;
  });
  // Not laid out yet, as in a tab out of sight.
  room = 0;
  render(<Row />);
  // With 200, seven boxes measure 350, and even four measure exactly 200, which counts as too
  // wide, so three stay. Back at 1000 the count does not grow again.
  const counts = [1000, 200, 1000, 10].map((width) => {
    room = width;
    act(reportLayout);
    return screen.getByTestId('row').childElementCount;
  });
  expect(counts).toEqual([7, 3, 3, 1]);
});
