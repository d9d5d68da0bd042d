/*
 * Takes one rendered ForceUpdateScreen through three presses: without a link, with a check that
 * fails, and with a link that opens. The order matters, since the steps share the screen's state
 * and the mock's single rejection.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { openAppUrl } from '@/platform/openUrl';
import { Surroundings } from '@/testing/Surroundings';
import { ForceUpdateScreen } from './ForceUpdateScreen';

// Replaces the system name alone and keeps the rest of the module, so that the iOS listing is the
// one read.
vi.mock(import('@/platform/deviceInfo'), async (load) => ({ ...(await load()), osName: 'ios' as const }));
// The first press ends before it asks canOpenUrl, so the single rejection meets the second press
// and the third gets true.
vi.mock('@/platform/openUrl', () => ({
  canOpenUrl: vi.fn().mockResolvedValue(true).mockRejectedValueOnce(new Error('Not now')),
  openAppUrl: vi.fn().mockResolvedValue(undefined),
}));

/**
 * English comes second, so simply taking the first entry would fail the test.
 */
const iosStoreListing = [
  { lang: 'nob', value: 'itms-apps://store/nb' },
  { lang: 'eng', value: 'itms-apps://store/en' },
];

const Screen = ({ configurableLinks = {} }) => (
  <Surroundings language="en" configuration={{ configurableLinks }}>
    <ForceUpdateScreen />
  </Surroundings>
);

test('the button opens the store in the traveller’s language, or says that it could not', async () => {
  const { rerender } = render(<Screen />);
  const update = screen.getByRole('button', { name: 'Update the app' });

  fireEvent.click(update); // The link has not arrived yet.
  await screen.findByText(/Please try again/);

  rerender(<Screen configurableLinks={{ iosStoreListing }} />);
  fireEvent.click(update); // The phone can't tell whether it opens such links.
  // The message of the first press survives the rerender, so its absence here shows that a press
  // clears it at once.
  expect(screen.queryByText(/Please try again/)).toBeNull();
  await screen.findByText(/Please try again/);
  expect(openAppUrl).not.toHaveBeenCalled();

  fireEvent.click(update);
  await waitFor(() => expect(openAppUrl).toHaveBeenCalledWith('itms-apps://store/en'));
  expect(screen.queryByText(/Please try again/)).toBeNull();
});
