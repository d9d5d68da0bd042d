import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import * as clipboard from '@/platform/clipboard';
import { errorReporter } from '@/platform/errorReporter';
import { ClickableCopy } from './ClickableCopy';

test('says "copied" only when the text is on the clipboard', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const report = vi.spyOn(errorReporter, 'notify').mockReturnValue(undefined);
  const copy = vi
    .spyOn(clipboard, 'copyToClipboard')
    .mockResolvedValueOnce(false)
    .mockResolvedValueOnce(true);
  render(
    <ClickableCopy copyContent="abc" successElement={<Text>Copied</Text>} duration={50}>
      <Text>Copy</Text>
    </ClickableCopy>,
  );
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  fireEvent.click(screen.getByText('Copy'));
  fireEvent.click(screen.getByText('Copy'));
  expect(copy).toHaveBeenCalledOnce();
  await pass(0);
  fireEvent.click(screen.getByText('Copy'));
  expect(copy).toHaveBeenCalledTimes(2);
  await pass(0);
  screen.getByText('Copied');
  await pass(50);
  screen.getByText('Copy');
  expect(report).toHaveBeenCalledOnce();
});
