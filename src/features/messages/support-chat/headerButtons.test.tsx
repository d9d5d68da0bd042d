import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AuthContextState } from '@/core/auth/AuthContext';
import type { RemoteConfig } from '@/core/remote-config/remoteConfig';
import { openPublishedUrl } from '@/platform/openUrl';
import { supportChat } from '@/platform/supportChat';
import { OnScreen, renderScreen } from '@/testing/renderScreen';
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

function openContactSheet(remoteConfig: Partial<RemoteConfig>) {
  renderScreen(<Header />, { language: 'en', remoteConfig });
  fireEvent.click(screen.getByRole('button', { name: 'Contact Orv' }));
}

const getChoices = () => screen.getAllByTestId('buttonText').map(({ textContent }) => textContent);

beforeEach(() => vi.clearAllMocks());

test.each([
  ['nothing else', {}, ['Contact customer service']],
  ['the chat', { enable_intercom: true }, ['Improve the app', 'Contact customer service']],
  [
    'a page in place of the chat, and where to report scooters',
    {
      enable_intercom: true,
      customer_feedback_url: 'https://example.org',
      enable_parking_violations_reporting: true,
    },
    ['Improve the app (opens in browser)', 'Contact customer service', 'Report wrongly parked scooter'],
  ],
])('beside customer service the operator offers %s', (_name, remoteConfig, choices) => {
  openContactSheet(remoteConfig);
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

test('the chat learns once what phone it talks to, and the chat after a log-out too', async () => {
  openContactSheet({});
  const phone = expect.objectContaining({ 'Orv-Install-Id': 'unknown', 'Orv-Device-Type': 'browser' });
  const countDescriptions = () =>
    vi.mocked(supportChat.updateAttributes).mock.calls.filter(([told]) => phone.asymmetricMatch(told)).length;
  const draw = (auth?: Partial<AuthContextState>) => (
    <OnScreen remoteConfig={{ enable_intercom: true }} auth={auth}>
      <Header />
    </OnScreen>
  );
  const { rerender } = render(draw());
  await waitFor(() => expect(countDescriptions()).toBe(1));
  rerender(draw({ userId: 'nobody', authenticationType: 'anonymous' }));
  rerender(draw({ userId: 'kari', authenticationType: 'phone' }));
  await act(async () => {});
  expect(countDescriptions()).toBe(1);
  rerender(draw({ userId: 'nobody else', authenticationType: 'anonymous' }));
  await waitFor(() => expect(countDescriptions()).toBe(2));
  expect(supportChat.registerUser).toHaveBeenCalledOnce();
});
