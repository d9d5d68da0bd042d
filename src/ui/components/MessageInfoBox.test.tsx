import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import * as openUrl from '@/platform/openUrl';
import { MessageInfoBox } from './MessageInfoBox';

test('the whole message is one button, and closing it is another', () => {
  const [action, onDismiss] = [vi.fn(), vi.fn()];
  render(
    <MessageInfoBox
      type="error"
      title="Ingen avganger"
      message="Vi har **ikke** kontakt."
      isMarkdown
      onPressConfig={{ text: 'Prøv på nytt', action }}
      onDismiss={onDismiss}
    />,
  );
  const message = screen.getByRole('button', {
    name: /^Feil\s+Ingen avganger\s+Vi har ikke kontakt\.\s+Prøv på nytt$/,
  });
  fireEvent.click(message);
  expect(action).toHaveBeenCalledOnce();
  fireEvent.click(screen.getByRole('button', { name: 'Lukk melding' }));
  expect(onDismiss).toHaveBeenCalledOnce();
  expect(action).toHaveBeenCalledOnce();
});

test('a link that cannot be opened is reported', async () => {
  const report = vi.spyOn(errorReporter, 'notify').mockReturnValue(undefined);
  const open = vi.spyOn(openUrl, 'openPublishedUrl').mockRejectedValue(new Error('No browser'));
  render(
    <MessageInfoBox
      type="info"
      message="Nytt"
      onPressConfig={{ text: 'Les mer', url: 'https://orv.example' }}
    />,
  );
  fireEvent.click(screen.getByRole('link'));
  expect(open).toHaveBeenCalledWith('https://orv.example');
  await waitFor(() => expect(report).toHaveBeenCalledOnce());
});
