/*
 * Tests the survey as a traveller meets it: rendered with a remote config, pressed by its visible
 * texts, and closed again. Sending is mocked, while the display statistics really go through
 * localStorage, which carries them from one visit to the next. The tests cover when the question
 * shows, what is stored, what is sent, and that the thanks appear even when sending does not
 * succeed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { appVersion } from '@/platform/deviceInfo';
import { addDocument } from '@/platform/firebase/documents';
import { supportChat } from '@/platform/supportChat';
import { Surroundings } from '@/testing/Surroundings';
import { Feedback } from './Feedback';
import type { FeedbackQuestion } from './types';

// Vitest lifts this above the imports, so the component gets the mocked addDocument too.
vi.mock('@/platform/firebase/documents');

const STATS_KEY = '@ORV_feedback_display_stats';
const readStats = () => JSON.parse(localStorage.getItem(STATS_KEY)!);

/**
 * One id is a number and the other a string, as both kinds are allowed.
 */
const late = { alternativeId: 1, alternativeText: { nb: 'Forsinket', en: 'Late' } };
const full = { alternativeId: 'b', alternativeText: { nb: 'Fullt', en: 'Full' } };
const survey: FeedbackQuestion = {
  viewContext: 'trip',
  surveyVersion: 8,
  introText: { en: 'How was it?' },
  question: { questionId: 1, questionText: { en: 'What was bad?' }, alternatives: [late, full] },
  dismissable: true,
};

/**
 * The null in the list checks that an empty entry does not hinder finding the question behind it.
 */
const App = ({ question = survey, hasMetadata = true, line = '1' }) => (
  <Surroundings language="en" remoteConfig={{ enable_intercom: true, feedback_questions: [null, question] }}>
    <Feedback viewContext="trip" metadata={hasMetadata ? { line } : undefined} />
  </Surroundings>
);

async function visit(props = {}) {
  const view = render(<App {...props} />);
  // Lets the pending promises settle, since the question shows only after the display has been
  // counted.
  await act(async () => {});
  return view;
}
const isAsked = () => !!screen.queryByText('How was it?');
const press = (name: string) => act(async () => void fireEvent.click(screen.getByText(name)));

/** On which of the visits the question shows. */
async function getAskedVisits(question: FeedbackQuestion, count: number, answeredVisits: number[] = []) {
  const asked: number[] = [];
  for (let display = 1; display <= count; display++) {
    // Each round mounts anew, because a display is counted once per mount. Only the storage
    // remembers the earlier rounds.
    const { unmount } = await visit({ question });
    if (isAsked()) asked.push(display);
    if (answeredVisits.includes(display)) {
      await press('Good');
      await press('Submit feedback');
    }
    unmount();
  }
  return asked;
}

// Neither statistics nor recorded calls may pass from one test to the next, as both would change
// the outcome.
beforeEach(() => {
  localStorage.clear();
  vi.mocked(addDocument).mockReset().mockResolvedValue('document 1');
});

// The columns are the rules, the visits with an answer, and the visits on which the question must
// show, out of six. In the third row the answer on visit 1 silences visits 2 and 3, visit 4 asks
// again, and the second answer silences 5 and 6. In the last row neither the grace period nor the
// answers hold the question back.
test.each<[string, Partial<FeedbackQuestion>, number[], number[]]>([
  ['until it is answered', {}, [2], [1, 2]],
  ['after a grace period', { gracePeriodDisplayCount: 2 }, [], [3, 4, 5, 6]],
  ['a second time after a pause, and no third', { repromptDisplayCount: 2 }, [1, 4], [1, 4]],
  ['on each visit', { alwaysShow: true, gracePeriodDisplayCount: 2 }, [1, 2], [1, 2, 3, 4, 5, 6]],
])('the question shows %s', async (_name, rules, answeredVisits, askedVisits) => {
  expect(await getAskedVisits({ ...survey, ...rules }, 6, answeredVisits)).toEqual(askedVisits);
});

test('a new version begins anew, and the oldest ones are forgotten', async () => {
  const ofVersion = (surveyVersion: number, viewContext = 'trip') => ({
    viewContext,
    surveyVersion,
    displayCount: 9,
    doNotShowAgain: true,
  });
  // With version 8 on display, version 4 of the same view is dropped and 5 stays. Version 1 stays
  // as well, since it belongs to another view.
  const kept = [ofVersion(1, 'map'), ofVersion(5)];
  localStorage.setItem(STATS_KEY, JSON.stringify([ofVersion(4), ...kept]));
  await visit();
  expect(isAsked()).toBe(true);
  expect(readStats()).toEqual([
    ...kept,
    { viewContext: 'trip', surveyVersion: 8, displayCount: 1, doNotShowAgain: false },
  ]);
  await press('Do not show this question again');
  expect(isAsked()).toBe(false);
  expect(readStats().at(-1).doNotShowAgain).toBe(true);
});

test('unreadable statistics keep the question away and are not written over', async () => {
  // This is no valid JSON, and it must still be there unchanged afterwards.
  localStorage.setItem(STATS_KEY, '[{');
  await visit();
  expect(isAsked()).toBe(false);
  expect(localStorage.getItem(STATS_KEY)).toBe('[{');
});

test('the answer is sent once, with all that was chosen, and can be followed up in the chat', async () => {
  const logEvent = vi.spyOn(supportChat, 'logEvent').mockResolvedValue();
  const writeMessage = vi.spyOn(supportChat, 'writeMessage').mockResolvedValue();
  let finish = (_id: string) => {};
  // The promise stays open until finish is called, so the second press on the submit button falls
  // while the first is still being sent.
  vi.mocked(addDocument).mockReturnValue(new Promise((resolve) => (finish = resolve)));

  // Without metadata nothing is asked, yet the visit is counted; the later displayCount of 1 shows
  // that it is not counted twice.
  const { rerender } = await visit({ hasMetadata: false });
  expect(isAsked()).toBe(false);
  rerender(<App />);
  // Full is chosen before Late, and the answers must keep that order although the question lists
  // Late first.
  for (const choice of ['Bad', 'Full', 'Late', 'Submit feedback', 'Submit feedback']) await press(choice);
  expect(addDocument).toHaveBeenCalledOnce();
  expect(addDocument).toHaveBeenCalledWith('feedback', {
    submitTime: expect.any(Number),
    appVersion,
    organization: 'orv',
    selectedOpinion: 'BAD',
    viewContext: 'trip',
    category: survey,
    selectedAnswers: [full, late],
    isReprompt: undefined,
    displayCount: 1,
    metadata: { line: '1' },
  });

  await act(async () => finish('document 1'));
  await press('Chat with the app team');
  expect(logEvent).toHaveBeenCalledWith('feedback-given', {
    viewContext: 'Bruker har gitt feedback på trip.',
    mainImpression: 'Hovedinntrykket var BAD.',
    selectedAlternatives: 'Fullt, Forsinket',
    firebaseId: 'document 1',
  });
  expect(writeMessage).toHaveBeenCalledOnce();

  rerender(<App />); // The same situation: the thanks stay.
  expect(screen.queryByText(/Thanks/)).toBeTruthy();
  // Other metadata give the survey a new key, which discards the state that held the thanks.
  rerender(<App line="2" />);
  expect(screen.queryByText(/Thanks/)).toBeNull();
});

test.each([
  ['fails', () => Promise.reject(new Error('Refused'))],
  ['finds no connection', () => new Promise<string>(() => {})],
])('the traveller is thanked when sending %s', async (_name, send) => {
  // Must come before rendering, so that timers set from then on follow the fake clock.
  vi.useFakeTimers();
  vi.mocked(addDocument).mockImplementation(send);
  await visit();
  await press('Good');
  await press('Submit feedback');
  // A promise that never settles cannot bring the thanks, so here only the passing of time can.
  await act(() => vi.advanceTimersByTimeAsync(5_000));
  expect(screen.getByText(/Thanks for the feedback/)).toBeTruthy();
  vi.useRealTimers();
});
