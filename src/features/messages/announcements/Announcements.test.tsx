/*
 * Runs the announcement cards against published documents, with the document source and the
 * opening of links mocked. Each test renders the list, publishes a set of documents and looks at
 * which cards are there. Dismissals outlive a render through storage, so storage is emptied before
 * each test.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { followDocuments } from '@/platform/firebase/documents';
import { openPublishedUrl } from '@/platform/openUrl';
import { publishDocuments } from '@/testing/publishDocuments';
import { renderScreen } from '@/testing/renderScreen';
import { Announcements } from './Announcements';
import { useAnnouncementsContext } from './AnnouncementsContext';
import { ActionType } from './types';

vi.mock('@/platform/firebase/documents');
// Has to give a promise, because the card calls catch on what it gets back.
vi.mock('@/platform/openUrl', () => ({ openPublishedUrl: vi.fn().mockResolvedValue(undefined) }));

const inEnglish = (value: string) => [{ lang: 'eng', value }];
/**
 * The smallest announcement that these tests show; the others are made from it by changing or
 * dropping a field. It has no isDismissable and no label, so it can be closed and gets the default
 * action text.
 */
const bikes = {
  active: true,
  summaryTitle: inEnglish('City bikes'),
  summary: inEnglish('All year'),
  fullTitle: inEnglish('City bikes all year'),
  body: inEnglish('Find them on the **map**'),
  actionButton: { actionType: 'bottom_sheet' },
};

const publish = (documents: Record<string, object>) => publishDocuments('announcementsV2', documents);

/**
 * Gives the test a way to call the reset, which no card offers.
 */
const ResetButton = () => (
  <button onClick={useAnnouncementsContext().resetDismissedAnnouncements}>Reset</button>
);

const start = () =>
  renderScreen(
    <>
      <Announcements />
      <ResetButton />
    </>,
    { language: 'en' },
  );

/**
 * Uses queryAll, so that no cards count as 0 instead of throwing.
 */
const countCards = () => screen.queryAllByTestId('announcement').length;

beforeEach(() => {
  localStorage.clear();
  vi.mocked(followDocuments).mockReset().mockReturnValue(vi.fn());
});

test('a closed announcement is gone at once, for good, and back with the next news after a reset', async () => {
  const { unmount } = start();
  await publish({ bikes });
  fireEvent.click(screen.getByTestId('closeAnnouncement'));
  expect(screen.queryByTestId('announcements')).toBeNull();
  await publish({ bikes });
  expect(countCards()).toBe(0);
  unmount();

  // A fresh render must still know of the dismissal, even after a publication in which the
  // announcement was missing.
  start();
  await publish({});
  await publish({ bikes });
  expect(countCards()).toBe(0);
  // The async act lets the work that the reset starts finish. The card stays away until documents
  // are published again.
  await act(async () => void fireEvent.click(screen.getByText('Reset')));
  expect(countCards()).toBe(0);
  await publish({ bikes });
  expect(countCards()).toBe(1);
});

test('only what can be shown and acted on is shown, to those that it is for', async () => {
  start();
  // Without a summary title the card is still valid, and is the one of the six that is left. It
  // shows its full title, which the last check looks for.
  const { summaryTitle: _, ...untitled } = bikes;
  await publish({
    untitled,
    withoutAction: { ...bikes, actionButton: undefined },
    withOddAction: { ...bikes, actionButton: { actionType: 'dance' } },
    withoutBody: { ...bikes, body: 'Find them' },
    forOthers: {
      ...bikes,
      rules: [{ variable: 'authenticationType', operator: 'notEqualTo', value: 'phone' }],
    },
    over: { ...bikes, endDate: new Date(Date.now() - 1) },
  });
  expect(countCards()).toBe(1);
  expect(screen.getByText('City bikes all year')).toBeTruthy();
});

test('the action opens the whole text or the link', async () => {
  start();
  const link = { actionType: ActionType.deeplink, url: 'orv://profile', label: inEnglish('Prices') };
  await publish({ bikes, prices: { ...bikes, isDismissable: false, actionButton: link } });
  expect(screen.getAllByTestId('closeAnnouncement')).toHaveLength(1);

  fireEvent.click(screen.getByRole('link', { name: 'Prices' }));
  expect(openPublishedUrl).toHaveBeenCalledWith('orv://profile');
  fireEvent.click(screen.getByRole('button', { name: 'Read more about City bikes' }));
  // The body has asterisks around "map"; finding the words without them shows that Markdown was
  // rendered.
  expect(screen.getByRole('dialog', { name: 'City bikes all year' }).textContent).toContain('on the map');
});
