import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { showAlert } from './alert';

const leaveWithEscape = () => fireEvent(screen.getByRole('alertdialog'), new Event('cancel'));

test('a question runs what is chosen, and Escape is a no', () => {
  const [cancel, remove] = [vi.fn(), vi.fn()];
  const ask = () =>
    showAlert('Slette?', 'Det kan ikke angres.', [
      { text: 'Avbryt', style: 'cancel', onPress: cancel },
      { text: 'Slett', style: 'destructive', onPress: remove },
    ]);
  ask();
  leaveWithEscape();
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect([cancel, remove].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);

  ask();
  fireEvent.click(screen.getByText('Slett'));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect([cancel, remove].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('what waits for a notice goes on however the notice is left', () => {
  const goOn = vi.fn();
  showAlert('orv.example', undefined, [{ text: 'OK', onPress: goOn }]);
  leaveWithEscape();
  expect(goOn).toHaveBeenCalledOnce();
});
