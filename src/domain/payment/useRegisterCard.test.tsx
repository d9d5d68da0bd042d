import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { followDocuments } from '@/platform/firebase/documents';
import { closeInAppBrowser, openInAppBrowser } from '@/platform/inAppBrowser';
import { publishDocuments } from '@/testing/publishDocuments';
import { countRequests, operator } from '@/testing/renderRoutes';
import { Surroundings } from '@/testing/Surroundings';
import { useRegisterCard } from './useRegisterCard';

vi.mock('@/platform/firebase/documents');
vi.mock('@/platform/inAppBrowser');

let leaveTerminal: (returnedTo?: string) => void;

beforeEach(() => {
  vi.clearAllMocks();
  vi.mocked(followDocuments).mockReturnValue(vi.fn());
  vi.mocked(openInAppBrowser).mockReturnValue(new Promise((resolve) => (leaveTerminal = resolve)));
  operator.mockImplementation(async () => ({
    recurring_payment_id: 42,
    terminal_url: 'https://card.example',
  }));
});

/** With a double press, as on a phone that is busy: nothing is drawn between the two. */
async function openTerminal() {
  const { result } = renderHook(useRegisterCard, {
    wrapper: ({ children }) => <Surroundings auth={{ userId: 'kari' }}>{children}</Surroundings>,
  });
  const { registerCard } = result.current;
  await act(async () => {
    registerCard();
    registerCard();
  });
  expect(openInAppBrowser).toHaveBeenCalledOnce();
}

test.each([
  ['orv://payment-method-callback?response_code=Cancel&recurring_payment_id=42', 1],
  ['orv://payment-method-callback?response_code=OK&recurring_payment_id=42', 0],
  ['orv://payment-method-callback?response_code=Cancel&recurring_payment_id=42/../7', 0],
  [undefined, 0],
])('the terminal leads to %s: gives up %s registrations', async (returnedTo, count) => {
  await openTerminal();
  await act(async () => leaveTerminal(returnedTo));
  expect(countRequests('/42/cancel')).toBe(count);
});

test('a stored card closes the terminal, but never a page that is opened later', async () => {
  await openTerminal();
  await publishDocuments('recurringPayments', { 7: { id: 7 } });
  expect(closeInAppBrowser).not.toHaveBeenCalled();
  await publishDocuments('recurringPayments', { 7: { id: 7 }, 42: { id: 42 } });
  expect(closeInAppBrowser).toHaveBeenCalledOnce();
  await act(async () => leaveTerminal());
  await publishDocuments('recurringPayments', { 42: { id: 42 } });
  expect(closeInAppBrowser).toHaveBeenCalledOnce();
});
