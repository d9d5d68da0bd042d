import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { type FeatureToggles, FeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { RemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import { tolkr } from '@/core/translations/commons';
import { openPublishedUrl } from '@/platform/openUrl';
import { supportChat } from '@/platform/supportChat';
import { renderScreen } from '@/testing/renderScreen';
import { BottomSheetContextProvider } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { headerSlots } from '../headerSlots';
import { useRegisterIntercomUser } from './useRegisterIntercomUser';

vi.mock('@/platform/openUrl', () => ({ openPublishedUrl: vi.fn().mockResolvedValue(undefined) }));
vi.mock('@/platform/supportChat', () => ({
  supportChat: {
    registerUser: vi.fn().mockRejectedValue(new Error('Known already')),
    setBottomInset: vi.fn().mockResolvedValue(undefined),
    updateAttributes: vi.fn().mockResolvedValue(undefined),
    followUnreadCount: vi.fn(() => vi.fn()),
    open: vi.fn().mockResolvedValue(undefined),
  },
}));

const ChatButton = headerSlots.ChatButton!;

function Header() {
  useRegisterIntercomUser();
  return <ChatButton />;
}

function openContactSheet(config: object, isParkingViolationsReportingEnabled = false) {
  const remoteConfig = { ...defaultRemoteConfig, isLoaded: true, refresh: async () => undefined, ...config };
  renderScreen(
    <tolkr.LanguageProvider value="en">
      <RemoteConfigContext value={remoteConfig}>
        <FeatureTogglesContext value={{ isParkingViolationsReportingEnabled } as FeatureToggles}>
          <BottomSheetContextProvider>
            <Header />
          </BottomSheetContextProvider>
        </FeatureTogglesContext>
      </RemoteConfigContext>
    </tolkr.LanguageProvider>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Contact Orv' }));
}

const getChoices = () => screen.getAllByTestId('buttonText').map(({ textContent }) => textContent);

beforeEach(() => vi.clearAllMocks());

test.each([
  ['nothing else', {}, false, ['Contact customer service']],
  ['the chat', { enable_intercom: true }, false, ['Improve the app', 'Contact customer service']],
  [
    'a page in place of the chat',
    { enable_intercom: true, customer_feedback_url: 'https://example.org' },
    true,
    ['Improve the app (opens in browser)', 'Contact customer service', 'Report wrongly parked scooter'],
  ],
])('beside customer service the operator offers %s', (_name, config, hasScooters, choices) => {
  openContactSheet(config, hasScooters);
  expect(getChoices()).toEqual(choices);
});

test('the chat opens where there is something new', () => {
  openContactSheet({ enable_intercom: true });
  const [tellCount] = vi.mocked(supportChat.followUnreadCount).mock.lastCall!;
  act(() => tellCount(2));
  fireEvent.click(screen.getByText('Improve the app'));
  expect(supportChat.open).toHaveBeenCalledWith('messages');
  expect(screen.queryByText('Improve the app')).toBeNull();
});

test('customer service opens in the browser', () => {
  openContactSheet({ customer_service_url: 'https://example.org/help' });
  fireEvent.click(screen.getByRole('link', { name: 'Contact customer service' }));
  expect(openPublishedUrl).toHaveBeenCalledWith('https://example.org/help');
});

test('the chat learns what phone it talks to, while there is one', async () => {
  openContactSheet({});
  openContactSheet({ enable_intercom: true });
  await vi.waitFor(() => expect(supportChat.updateAttributes).toHaveBeenCalledOnce());
  expect(supportChat.registerUser).toHaveBeenCalledOnce();
  expect(supportChat.updateAttributes).toHaveBeenCalledWith(
    expect.objectContaining({ 'Orv-Install-Id': 'unknown', 'Orv-Device-Type': 'browser' }),
  );
});
