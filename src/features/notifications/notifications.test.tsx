/*
 * Follows notifications from the settings to the opened message: answers without settings, the
 * registration of permission and language, tickets matched with wanted kinds, and where a pressed
 * notification leads. The operator's answers and the platform's messages are faked, while the
 * provider, the hooks and the navigation under test are real. Each test sets the answers it needs,
 * as the operator is silent by default.
 */
import { act, renderHook, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { navigationRef } from '@/core/navigation/openRoute';
import { Language } from '@/core/translations/commons';
import { type FareContract, FareContractState } from '@/domain/ticketing/types';
import { errorReporter } from '@/platform/errorReporter';
import { type PushNotification, type PushPermission, pushMessaging } from '@/platform/pushMessaging';
import { operator, renderRoutes } from '@/testing/renderRoutes';
import { Surroundings, type Traveller } from '@/testing/Surroundings';
import { getNotificationConfig } from './notificationApi';
import { useNotificationsContext } from './NotificationContext';
import { useHasFareContractWithActivatedNotification } from './useHasFareContractWithActivatedNotification';
import { useOnPushNotificationOpened } from './useOnPushNotificationOpened';

beforeEach(() => {
  vi.restoreAllMocks();
  vi.clearAllMocks();
  // A promise that never settles keeps requests that a test doesn't care about from changing state
  // or failing.
  operator.mockReset().mockImplementation(() => new Promise(() => {}));
});

// The missing answer becomes an empty record, and the schema's defaults then fill in both lists.
test.each([null, {}])('the settings %j are those of somebody who has never chosen', async (answer) => {
  operator.mockResolvedValue(answer);
  expect(await getNotificationConfig()).toEqual({ modes: [], groups: [] });
});

test.each<{ permission: PushPermission; enabled: boolean }>([
  { permission: 'granted', enabled: true },
  { permission: 'denied', enabled: false },
  { permission: 'undetermined', enabled: false },
])('the operator hears of a $permission permission, in each new language', async (expected) => {
  vi.spyOn(pushMessaging, 'readPermission').mockResolvedValue(expected.permission);
  // The wrapper reads this variable at each render, so a new value takes effect with the next
  // rerender.
  let traveller: Traveller = { auth: { authStatus: 'fetching-id-token' } };
  const { result, rerender } = renderHook(useNotificationsContext, {
    wrapper: ({ children }) => (
      <Surroundings remoteConfig={{ enable_push_notifications: true }} {...traveller}>
        {children}
      </Surroundings>
    ),
  });
  // The token is fetched without regard to signing in. Waiting for it gives a premature
  // registration the time to show in the next check.
  await waitFor(() => expect(result.current.fcmToken).toBe('token-of-this-browser'));
  expect(operator).not.toHaveBeenCalled();

  traveller = { auth: { authStatus: 'authenticated' } };
  rerender();
  await waitFor(() => expect(result.current.permissionStatus).toBe(expected.permission));
  // Only the language changes here; the sign-in is carried over.
  traveller = { ...traveller, language: Language.English };
  rerender();

  // The settings are requested through the same mock, so the posts are picked out.
  const getRegistrations = () => operator.mock.calls.filter(([request]) => request.startsWith('post'));
  const body = { token: 'token-of-this-browser', enabled: expected.enabled };
  // The whole list is compared: one registration for each language, in that order, and none
  // besides.
  await waitFor(() =>
    expect(getRegistrations()).toEqual([
      ['post /notification/v1/register', { ...body, language: 'nob' }],
      ['post /notification/v1/register', { ...body, language: 'eng' }],
    ]),
  );
});

const HOUR = 3_600_000;
/**
 * Lasts two hours from its start. By default it began an hour ago and has an hour left; with
 * startsIn set to HOUR it runs from one hour ahead to three.
 */
const createTicket = (fareProductRef: string, startsIn = -HOUR) =>
  ({
    state: FareContractState.Activated,
    travelRights: [
      {
        fareProductRef,
        startDateTime: new Date(Date.now() + startsIn),
        endDateTime: new Date(Date.now() + startsIn + 2 * HOUR),
      },
    ],
  }) as FareContract;

test.each([
  { ticket: 'of a wanted kind', fareContract: createTicket('month'), answer: 'yes' },
  { ticket: 'for later', fareContract: createTicket('month', HOUR), answer: 'no' },
  { ticket: 'of an unwanted kind', fareContract: createTicket('one-way'), answer: 'no' },
  { ticket: 'that is no longer sold', fareContract: createTicket('gone'), answer: 'no' },
])('whoever has a ticket $ticket wants to hear about it: $answer', async ({ fareContract, answer }) => {
  // The null fits no setting and must be left out without losing the two after it.
  const groups = [null, { id: 'period', enabled: true }, { id: 'single', enabled: false }];
  operator.mockImplementation(async () => ({ groups }));
  // Links a ticket to a setting: "month" is of the type "period", which is on, and "one-way" of
  // "single", which is off. "gone" is not listed, so it has no type to look up.
  const preassignedFareProducts = [
    { id: 'month', type: 'period' },
    { id: 'one-way', type: 'single' },
  ] as PreassignedFareProduct[];
  const Screen = () => {
    const { config } = useNotificationsContext();
    const isWanted = useHasFareContractWithActivatedNotification();
    // Stays empty until the settings are there, or a "no" from before the answer would pass for
    // the result.
    return <Text>{config && (isWanted ? 'yes' : 'no')}</Text>;
  };
  await renderRoutes({ Screen }, [{ name: 'Screen' }], {
    fareContracts: [fareContract],
    configuration: { preassignedFareProducts },
  });
  await screen.findByText(answer);
});

const Tabs = () => {
  useOnPushNotificationOpened();
  return null;
};
const ticketNotification = { type: 'ACTIVE_FARE_CONTRACTS', fareContractId: '1' };

/** Tells what the tabs were told to show. */
async function openNotification(notification: PushNotification, ...above: string[]) {
  // Acts as if the app had been launched by pressing this notification.
  vi.spyOn(pushMessaging, 'getLaunchingNotification').mockResolvedValue(notification);
  const screens = { Root_TabNavigatorStack: Tabs, Root_Other: () => null };
  const open = ['Root_TabNavigatorStack', ...above].map((name) => ({ name }));
  await renderRoutes(screens, open);
  // Where nothing should happen there is nothing to wait for, so a short pause lets the hook
  // finish in either case.
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  // The tabs are the bottom route, and a screen within them is named in their params. Without
  // params the result is undefined, which means that they were told nothing.
  return JSON.stringify(navigationRef.getRootState()?.routes[0]?.params);
}

test('a notification about a ticket leads to the tickets, once', async () => {
  const notification = { messageId: 'a', data: ticketNotification };
  expect(await openNotification(notification)).toContain('TicketTabNav_AvailableFareContractsTabScreen');
  // The tabs are rendered anew with the same messageId, so having handled it must be remembered
  // beyond the first rendering.
  expect(await openNotification(notification)).toBeUndefined();
});

test('a notification leaves alone whoever is busy above the tabs', async () => {
  // The other screen lies on top of the tabs, which must then get no params.
  expect(await openNotification({ data: ticketNotification }, 'Root_Other')).toBeUndefined();
});

test('a notification that the app does not know only leaves a trace', async () => {
  // The type is a known one, but the id of the fare contract is missing, and that is enough to
  // leave it unhandled.
  expect(await openNotification({ data: { type: 'ACTIVE_FARE_CONTRACTS' } })).toBeUndefined();
  expect(errorReporter.leaveBreadcrumb).toHaveBeenCalledWith(
    'App was opended with unhandled notification type ACTIVE_FARE_CONTRACTS',
    undefined,
  );
});
