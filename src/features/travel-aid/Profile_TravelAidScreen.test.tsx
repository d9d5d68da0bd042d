import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import { canOpenUrl, openExternalUrl } from '@/platform/openUrl';
import { renderScreen } from '@/testing/renderScreen';
import { Profile_TravelAidScreen } from './Profile_TravelAidScreen';

vi.mock('@/platform/openUrl');

beforeEach(() => void vi.clearAllMocks());

const openSettings = (contactPhoneNumber?: string) =>
  renderScreen(<Profile_TravelAidScreen />, { configuration: { contactPhoneNumber } });

test.each([
  ['opens the dialler', true, undefined, 0],
  ['is reported where there is none', false, undefined, 1],
  ['is reported when that fails', true, new Error('No dialler'), 1],
])('a call to customer service %s', async (_, canOpen, failure, reports) => {
  vi.mocked(canOpenUrl).mockResolvedValue(canOpen);
  vi.mocked(openExternalUrl).mockImplementation(async () => {
    if (failure) throw failure;
  });
  openSettings('+4712345678');
  fireEvent.click(screen.getByText('Ring kundeservice'));
  await waitFor(() => {
    expect(vi.mocked(openExternalUrl).mock.calls).toEqual(canOpen ? [['tel:+4712345678']] : []);
    expect(errorReporter.notify).toHaveBeenCalledTimes(reports);
  });
});

test('without a number there is nothing to press but the switch', async () => {
  openSettings();
  expect(screen.queryByText('Ring kundeservice')).toBeNull();
  fireEvent.click(await screen.findByTestId('toggleTravelAid'));
  await waitFor(() =>
    expect(localStorage.getItem('@ORV_user_preferences')).toContain('"journeyAidEnabled":true'),
  );
});
