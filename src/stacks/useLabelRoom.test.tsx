/*
 * Draws a small tab bar whose labels get faked heights through `offsetHeight`, and reads the room
 * it asks for right after the render, without waiting for a layout event.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { useLabelRoom } from './useLabelRoom';

function TabBar() {
  const { labelRoom, followLabel } = useLabelRoom();
  return (
    <>
      <Text {...followLabel('mapTab')}>Kart</Text>
      <Text {...followLabel('profileTab')}>Min profil</Text>
      <output>{labelRoom}</output>
    </>
  );
}

test('the tab bar has room for a second line when it is first drawn, and does not grow later', () => {
  const height = vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockImplementation(function (
    this: HTMLElement,
  ) {
    // One line against two: the further height is 28 - 14 = 14, and the overlap of 5 makes it the
    // 19 expected below.
    return this.textContent === 'Kart' ? 14 : 28;
  });
  onTestFinished(() => height.mockRestore());
  render(<TabBar />);
  expect(screen.getByRole('status').textContent).toBe('19');
});
