/*
 * Tests the notification settings screen against a make-believe operator. The variables below are
 * its memory: a test sets them before it opens the screen, the mocked requests read them, and
 * stored changes land in them, where the test can look. They are set anew before each test. Some
 * tests replace the phone's push messaging or the operator's answers to force refusals and delays.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AxiosError } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ConfigChange, NotificationConfig } from '@/features/notifications/notificationApi';
import { pushMessaging } from '@/platform/pushMessaging';
import { operator, renderRoutes } from '@/testing/renderRoutes';
import type { Traveller } from '@/testing/Surroundings';
import { Profile_NotificationsScreen } from './Profile_NotificationsScreen';

/**
 * Rejects after 5 ms and not at once, so that a test can see what the switch shows before the
 * failure arrives.
 */
const fail = () =>
  new Promise((_, reject) => {
    setTimeout(() => reject(new AxiosError('No network', 'ERR_NETWORK')), 5);
  });

/** What the operator has stored. Without it, the settings can't be read. */
let stored: NotificationConfig | undefined;
/**
 * While false, each attempt to store a change fails as if there were no network.
 */
let isStoring = true;
let email: string | undefined;

beforeEach(() => {
  // Takes back the spies that earlier tests put on pushMessaging. The operator gets its answers
  // anew below.
  vi.restoreAllMocks();
  stored = { modes: [], groups: [] };
  isStoring = true;
  email = 'kari@orv.example';
  operator.mockReset().mockImplementation(async (request, body) => {
    if (request === 'get /profile/v1') return { email };
    if (request === 'get /notification/v1/config') return stored ?? fail();
    if (request !== 'patch /notification/v1/config') return undefined;
    if (!isStoring) return fail();
    const { config_type, id, enabled } = body as ConfigChange;
    // Gives the lists a start when the settings were unknown. Changes are appended, not merged by
    // id, so an expected list with one entry also proves that it was stored just once.
    stored = { modes: [], groups: [], ...stored };
    stored[config_type === 'mode' ? 'modes' : 'groups'].push({ id, enabled });
    return undefined;
  });
});

const configuration = {
  notificationConfig: {
    modes: [],
    groups: [
      {
        id: 'period',
        enabled: true,
        salesPackages: [],
        toggleTitle: [{ lang: 'nob', value: 'Periodebillett' }],
        toggleDescription: [],
      },
      { id: 'untitled', enabled: true, salesPackages: [], toggleTitle: [], toggleDescription: [] },
    ],
  },
};

async function open(traveller: Traveller = {}) {
  // The merged auth must come after the spread, which would otherwise replace it whole. A
  // traveller with only some auth fields keeps 'phone' unless they name another type.
  await renderRoutes({ Screen: Profile_NotificationsScreen }, [{ name: 'Screen' }], {
    configuration,
    ...traveller,
    auth: { authenticationType: 'phone', ...traveller.auth },
  });
  // The helpers below look for a switch at once and throw when it is missing, so the screen has to
  // be there first.
  await screen.findByRole('switch', { name: 'Push-varslinger' });
}

const getSwitch = (name: string) => screen.getByRole<HTMLInputElement>('switch', { name });
const press = (name: string) => fireEvent.click(getSwitch(name));

test.each([
  { settings: 'known', known: { modes: [{ id: 'push', enabled: false }], groups: [] } },
  { settings: 'unknown', known: undefined },
])('with $settings settings, a switch that could not be stored goes back and says so', async ({ known }) => {
  stored = known;
  isStoring = false;
  await open();
  press('E-post');
  // The choice shows before the operator has answered; only the failure takes it back.
  expect(getSwitch('E-post').checked).toBe(true);
  await screen.findByText('Oops!');
  await waitFor(() => expect(getSwitch('E-post').checked).toBe(false));

  // The same switch must work again after a failure, and a change that gets through clears the
  // message.
  isStoring = true;
  press('E-post');
  await waitFor(() => expect(screen.queryByText('Oops!')).toBeNull());
  await waitFor(() => expect(stored?.modes).toContainEqual({ id: 'mail', enabled: true }));
  expect(getSwitch('E-post').checked).toBe(true);
});

test('of two quick presses the last one counts, also when its answer would have come first', async () => {
  await open();
  const answers: (() => void)[] = [];
  // Changes are answered only when the test says so. Other requests never are, so no reading of
  // the settings can move the switch meanwhile.
  operator.mockImplementation((request) => {
    if (!request.startsWith('patch')) return new Promise(() => {});
    return new Promise((resolve) => answers.push(() => resolve(undefined)));
  });
  press('E-post');
  await waitFor(() => expect(answers).toHaveLength(1));
  press('E-post');
  // Gives a second request time to go out. That there is still just one shows that it waits for
  // the first answer.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(getSwitch('E-post').checked).toBe(false);
  expect(answers).toHaveLength(1);
  act(() => answers[0]!());
  await waitFor(() => expect(answers).toHaveLength(2));
  const changes = operator.mock.calls.filter(([request]) => request.startsWith('patch'));
  // The presses went from off to on to off, so the last change sent must be the one that turns it
  // off.
  expect(changes.at(-1)).toMatchObject([expect.anything(), { enabled: false }]);
  // The changes of the next test would wait for it.
  await act(async () => answers[1]!());
});

test('a phone without an address for notifications says so, and the choice is stored', async () => {
  vi.spyOn(pushMessaging, 'getToken').mockRejectedValue(new Error('No such service'));
  await open();
  press('Push-varslinger');
  await screen.findByText('Oops!');
  await waitFor(() => expect(stored?.modes).toEqual([{ id: 'push', enabled: true }]));
});

test('whoever says no to the phone is shown the way to its settings', async () => {
  vi.spyOn(pushMessaging, 'readPermission').mockResolvedValue('undetermined');
  vi.spyOn(pushMessaging, 'askForPermission').mockResolvedValue('denied');
  await open();
  press('Push-varslinger');
  await screen.findByText('Åpne innstillinger');
  expect(stored?.modes).toEqual([{ id: 'push', enabled: true }]);
});

test('what to hear about can be chosen once there is a way to be told', async () => {
  await open();
  // Push, e-mail and 'Periodebillett'. The group without a title gets no switch.
  expect(screen.getAllByRole('switch')).toHaveLength(3);
  expect(getSwitch('Periodebillett').disabled).toBe(true);
  press('E-post');
  await waitFor(() => expect(getSwitch('Periodebillett').disabled).toBe(false));
  press('Periodebillett');
  await waitFor(() => expect(stored?.groups).toEqual([{ id: 'period', enabled: true }]));
});

// An undefined address gives no message, an empty one does: only the latter says that the
// traveller has none. Where both messages apply, the login comes first.
test.each<{ traveller: Traveller['auth']; address?: string; messages: string[] }>([
  { traveller: {}, address: 'kari@orv.example', messages: [] },
  { traveller: {}, address: undefined, messages: [] },
  { traveller: {}, address: '', messages: ['E-post mangler'] },
  {
    traveller: { authenticationType: 'anonymous' },
    address: '',
    messages: ['Krever innlogging', 'E-post mangler'],
  },
])('e-mail to "$address" of $traveller needs $messages', async ({ traveller, address, messages }) => {
  email = address;
  stored = { modes: [{ id: 'mail', enabled: true }], groups: [] };
  await open({ auth: traveller });
  // Waits until the stored settings show. Otherwise the rows that expect no messages could pass
  // before there was anything to tell.
  await waitFor(() => expect(getSwitch('E-post').checked).toBe(true));
  // The query must be queryAll, as getAll throws when nothing is found, which is what two of the
  // rows expect.
  expect(screen.queryAllByTestId('title').map(({ textContent }) => textContent)).toEqual(messages);
});
