import { createEvent, fireEvent, screen } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { getOpenRoutes, renderRoutes } from '@/testing/renderRoutes';
import { HeaderButton } from './HeaderButton';

test.each([
  ['back', undefined],
  ['back, with something to do before', () => navigationRef.goBack()],
])('a double press on %s leaves one screen only', async (_, onPress) => {
  const Page = () => <HeaderButton type="back" onPress={onPress} />;
  await renderRoutes({ A: Page, B: Page, C: Page }, [{ name: 'A' }, { name: 'B' }, { name: 'C' }]);
  vi.useFakeTimers({ toFake: ['performance'] });
  onTestFinished(() => void vi.useRealTimers());
  const pressAt = (timeStamp: number) => {
    const button = screen.getAllByRole('button').at(-1)!;
    fireEvent(button, Object.defineProperty(createEvent.click(button), 'timeStamp', { value: timeStamp }));
  };
  pressAt(1000);
  vi.advanceTimersByTime(500); // A slow phone is still drawing.
  pressAt(1200);
  expect(getOpenRoutes()).toEqual(['A', 'B']);
  pressAt(1700);
  expect(getOpenRoutes()).toEqual(['A']);
});
