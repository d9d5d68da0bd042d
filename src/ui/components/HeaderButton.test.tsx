import { fireEvent, screen } from '@testing-library/react';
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
  const goBack = () => fireEvent.click(screen.getAllByRole('button').at(-1)!);
  goBack();
  goBack();
  expect(getOpenRoutes()).toEqual(['A', 'B']);
  vi.advanceTimersByTime(500);
  goBack();
  expect(getOpenRoutes()).toEqual(['A']);
});
