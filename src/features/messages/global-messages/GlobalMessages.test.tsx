import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { followDocuments } from '@/platform/firebase/documents';
import { openPublishedUrl } from '@/platform/openUrl';
import { publishDocuments } from '@/testing/publishDocuments';
import { renderScreen } from '@/testing/renderScreen';
import { DISMISSED_GLOBAL_MESSAGES_KEY } from './dismissedMessages';
import { GlobalMessage } from './GlobalMessage';
import { GlobalMessageContextEnum } from './types';

vi.mock('@/platform/firebase/documents');
vi.mock('@/platform/openUrl', () => ({ openPublishedUrl: vi.fn().mockResolvedValue(undefined) }));

const storm = {
  active: true,
  type: 'warning',
  context: ['app-ticketing', 'app-trip-results', 'somewhere'],
  body: [{ lang: 'eng', value: 'Wind on the **fjord**' }],
  isDismissable: true,
};

const publish = (documents: Record<string, object>, isFromCache = false) =>
  publishDocuments('globalMessagesV2', documents, { isFromCache });

const start = (props: Partial<ComponentProps<typeof GlobalMessage>> = {}) =>
  renderScreen(<GlobalMessage globalMessageContext={GlobalMessageContextEnum.appTicketing} {...props} />, {
    language: 'en',
    auth: { authenticationType: 'anonymous' },
  });

const getTexts = () => screen.queryAllByTestId('globalMessage').map(({ textContent }) => textContent);
const close = () => act(async () => void fireEvent.click(screen.getAllByTestId('globalMessageClose')[0]!));
const readDismissedIds = () =>
  JSON.parse(localStorage.getItem(DISMISSED_GLOBAL_MESSAGES_KEY) ?? '[]').map(({ id }: { id: string }) => id);

beforeEach(() => {
  localStorage.clear();
  vi.mocked(followDocuments).mockReset().mockReturnValue(vi.fn());
});

test('a closed message stays away until it is published anew', async () => {
  const { unmount } = start();
  await publish({ storm, ice: storm });
  await close();
  expect(getTexts()).toHaveLength(1);
  expect(readDismissedIds()).toEqual(['storm']);
  unmount();

  start();
  await publish({}, true); // Without a connection: nothing is known, and nothing forgotten.
  await publish({ storm });
  expect(getTexts()).toEqual([]);
  await publish({});
  expect(readDismissedIds()).toEqual([]);
  await publish({ storm });
  expect(getTexts()).toHaveLength(1);
});

test('a message that must be seen shows again, and all do where they can not be closed', async () => {
  const { unmount } = start();
  await publish({ storm });
  await close();
  await publish({ storm: { ...storm, isDismissable: false } });
  expect(getTexts()).toEqual(['Wind on the fjord']);
  unmount();

  start({ includeDismissed: true });
  await publish({ storm });
  expect(getTexts()).toEqual(['Wind on the fjord']);
  expect(screen.queryByTestId('globalMessageClose')).toBeNull();
});

test('a message knows who it is for, and where and when', async () => {
  vi.useFakeTimers({ now: 1_000_000, toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  const forType = (value: string) => [{ variable: 'authenticationType', operator: 'equalTo', value }];
  start({ ruleVariables: { authenticationType: 'phone' } });
  await publish({
    anonymous: { ...storm, rules: forType('anonymous') },
    phone: { ...storm, rules: forType('phone') },
    elsewhere: { ...storm, context: ['app-assistant'] },
    foreign: { ...storm, body: [{ lang: 'en', value: 'Hi' }] },
    odd: { ...storm, type: 'catastrophe' },
    soon: { ...storm, subtle: true, body: storm.body, startDate: new Date(1_001_000) },
    ending: { ...storm, body: [{ lang: 'nob', value: 'Snart slutt' }], endDate: new Date(1_001_000) },
  });
  expect(getTexts()).toEqual(['Wind on the fjord', 'Snart slutt']);
  await act(() => vi.advanceTimersByTimeAsync(2_500));
  expect(getTexts()).toEqual(['Wind on the fjord', 'Wind on the fjord']);
  vi.useRealTimers();
});

test('a message opens its link, which stands in for a missing label', async () => {
  start();
  await publish({ storm: { ...storm, link: [{ lang: 'nob', value: 'orv://profile' }] } });
  fireEvent.click(screen.getByText('orv://profile'));
  expect(openPublishedUrl).toHaveBeenCalledWith('orv://profile');
});
