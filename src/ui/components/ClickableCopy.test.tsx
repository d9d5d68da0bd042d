import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import * as clipboard from '@/platform/clipboard';
import { errorReporter } from '@/platform/errorReporter';
import { ClickableCopy } from './ClickableCopy';

test('says "copied" only when the text is on the clipboard', async () => {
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
  fireEvent.click(screen.getByText('Copy'));
  fireEvent.click(screen.getByText('Copy'));
  expect(copy).toHaveBeenCalledOnce();

  await waitFor(() => {
    fireEvent.click(screen.getByText('Copy'));
    expect(copy).toHaveBeenCalledTimes(2);
  });
  expect(report).toHaveBeenCalledOnce();
  await screen.findByText('Copied');
  await screen.findByText('Copy');
});
