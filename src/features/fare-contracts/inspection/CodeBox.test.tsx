import { act, fireEvent, screen } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createTicket } from '@/domain/ticketing/testTicket';
import { loadNewPage } from '@/platform/newPage';
import { renderScreen } from '@/testing/renderScreen';
import { StaticCode } from './StaticCode';

vi.mock('@/platform/newPage', () => ({ canLoadNewPage: async () => true, loadNewPage: vi.fn() }));
vi.mock('@/platform/codes/encoder', () => {
  throw new Error('A release has removed it');
});

test('a ticket whose code cannot be drawn any more on this page gets it on a new one', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  renderScreen(<StaticCode kind="aztec" fc={createTicket()} />);
  screen.getByLabelText('Laster…');
  await act(() => vi.advanceTimersByTimeAsync(6000));
  const retryButton = await screen.findByRole('button', { name: /Prøv på nytt/ });
  await act(async () => fireEvent.click(retryButton));
  expect(loadNewPage).toHaveBeenCalledOnce();
});
