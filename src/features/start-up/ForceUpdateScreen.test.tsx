import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import {
  FirestoreConfigurationContext,
  initialConfiguration,
} from '@/core/configuration/FirestoreConfigurationContext';
import { tolkr } from '@/core/translations/commons';
import { errorReporter } from '@/platform/errorReporter';
import { openAppUrl } from '@/platform/openUrl';
import { ForceUpdateScreen } from './ForceUpdateScreen';

vi.mock('@/platform/deviceInfo', () => ({ osName: 'ios' }));
vi.mock('@/platform/openUrl', () => ({
  canOpenUrl: vi.fn().mockResolvedValue(true).mockRejectedValueOnce(new Error('Not now')),
  openAppUrl: vi.fn().mockResolvedValue(undefined),
}));

const iosStoreListing = [
  { lang: 'nob', value: 'itms-apps://store/nb' },
  { lang: 'eng', value: 'itms-apps://store/en' },
];

const Screen = ({ configurableLinks = {} }) => (
  <tolkr.LanguageProvider value="en">
    <FirestoreConfigurationContext
      value={{ ...initialConfiguration, configurableLinks, resubscribeFirestoreConfig: () => undefined }}
    >
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <ForceUpdateScreen />
      </SafeAreaProvider>
    </FirestoreConfigurationContext>
  </tolkr.LanguageProvider>
);

test('the button opens the store in the traveller’s language, or says that it could not', async () => {
  vi.spyOn(errorReporter, 'notify').mockReturnValue(undefined);
  const { rerender } = render(<Screen />);
  const update = screen.getByRole('button', { name: 'Update the app' });

  fireEvent.click(update); // The link has not arrived yet.
  await screen.findByText(/Please try again/);

  rerender(<Screen configurableLinks={{ iosStoreListing }} />);
  fireEvent.click(update); // The phone can't tell whether it opens such links.
  expect(screen.queryByText(/Please try again/)).toBeNull();
  await screen.findByText(/Please try again/);
  expect(openAppUrl).not.toHaveBeenCalled();

  fireEvent.click(update);
  await vi.waitFor(() => expect(openAppUrl).toHaveBeenCalledWith('itms-apps://store/en'));
  expect(screen.queryByText(/Please try again/)).toBeNull();
});
