import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { AxiosError, type AxiosResponse } from 'axios';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { setCurrentUserId } from '@/core/auth/currentUser';
import { navigationRef } from '@/core/navigation/openRoute';
import type { ShmoBookingState } from '@/domain/mobility/enums';
import { ShmoActionButton } from '@/features/mobility/scooter/ShmoActionButton';
import { Root_ParkingPhotoScreen } from '@/features/mobility/trip/Root_ParkingPhotoScreen';
import { choosePhoto } from '@/platform/camera/choosePhoto';
import { shrinkPhoto } from '@/platform/camera/shrinkPhoto';
import { keyValueStore } from '@/platform/keyValueStore';
import { leaveAndReturn } from '@/testing/leaveAndReturn';
import { getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import { MapDisabledForScreenReader } from './MapDisabledForScreenReader';

vi.mock('@/platform/map', () => ({ MapView: () => null, Camera: () => null }));
vi.mock('@/platform/camera/choosePhoto');
vi.mock('@/platform/camera/shrinkPhoto');
vi.mock('@/platform/locationPermission', () => ({ readLocationPermission: async () => 'granted' }));
vi.mock('@/platform/position', () => ({
  isLocationServiceOn: async () => true,
  getPosition: async () => ({ coords: { latitude: 62, longitude: 6 } }),
  watchPosition: () => () => undefined,
}));

const ID = '8d8d1a1e-2c07-4f0a-9d0b-3f4a6c1d2e3f';
const START = 'post /mobility/v1/bookings/one-stop';
const EVENT = `post /mobility/v1/bookings/${ID}/event`;
const READ = `get /mobility/v1/bookings/${ID}`;
const READ_ACTIVE = 'get /mobility/v1/bookings/active';

const fail = (status?: number, data?: string) => {
  throw new AxiosError('No', '', undefined, null, status ? ({ status, data } as AxiosResponse) : undefined);
};

/** The operator's side. What `answers` says to a request comes after the operator has done it. */
let state: ShmoBookingState | undefined;
let answers: Record<string, (() => unknown)[]>;
const asked = (request: string) => operator.mock.calls.filter(([made]) => made === request);

const toBooking = () => ({
  bookingId: ID,
  state,
  orderId: 'ORV1',
  pricingPlan: { currency: 'NOK', price: 10, perMinPricing: [{ start: 0, interval: 1, rate: 2.5 }] },
  departureTime: '2025-03-03T07:00:00Z',
  arrivalTime: state === 'FINISHED' ? '2025-03-03T07:10:00Z' : undefined,
  pricing: { currentAmount: 35, finalAmount: state === 'FINISHED' ? 40 : undefined },
  asset: { id: 'scooter', operator: { id: 'kystspark', name: 'Kystspark' } },
});

const work: Record<string, (body?: unknown) => unknown> = {
  [START]: () => (state = 'IN_USE'),
  [EVENT]: (body) => {
    const { event } = body as { event: string };
    if (state !== 'FINISHED') state = event === 'FINISH' ? 'FINISHED' : 'FINISHING';
  },
};

beforeEach(async () => {
  vi.clearAllMocks();
  localStorage.clear();
  await keyValueStore.setItem('@ORV_scooter_consent', 'true');
  vi.mocked(choosePhoto).mockResolvedValue('blob:1#photo.jpg');
  vi.mocked(shrinkPhoto).mockResolvedValue('cGhvdG8=');
  state = undefined;
  answers = {};
  operator.mockImplementation(async (request, body) => {
    if (request === 'get ticket/v3/recurring-payments') return [{ id: 7 }, { id: 8 }];
    if (!request.includes('/bookings/')) return new Promise(() => {});
    const answer = answers[request]?.shift();
    // A refusal is told before anything is done.
    if (answer === refuse) return refuse();
    work[request]?.(body);
    if (answer) return answer();
    return request === READ_ACTIVE && (!state || state === 'FINISHED' || state === 'CANCELLED')
      ? null
      : toBooking();
  });
});

const refuse = () => fail(409, 'Parker i en tillatt sone.');
const loseAnswer = () => fail(502, '<html>Bad gateway</html>');

const openMap = (userId = 'anna', vehicleId = 'scooter') =>
  renderRoutes(
    {
      Map: () => (
        <>
          <MapDisabledForScreenReader />
          <ShmoActionButton
            vehicleId={vehicleId}
            operatorId="kystspark"
            onLogin={vi.fn()}
            onStartOnboarding={vi.fn()}
          />
        </>
      ),
      Root_ParkingPhotoScreen,
      Root_ScooterHelpScreen: () => null,
    },
    [{ name: 'Map' }],
    { auth: { authenticationType: 'phone', userId }, remoteConfig: { enable_shmo_deep_integration: true } },
  );

const press = async (name: string) => fireEvent.click(await screen.findByText(name));
const findSheet = async (text: string) => within(await screen.findByRole('dialog')).findByText(text);

const endTrip = async () => {
  await press('Avslutt tur');
  await press('Avslutt turen');
};

async function closeAlert(title?: string) {
  const alert = await screen.findByRole('alertdialog', { name: title });
  fireEvent.click(within(alert).getByText('OK'));
}

async function sendPhoto() {
  await press('Velg et bilde');
  await press('Ja');
}

test.each([
  ['is lost', loseAnswer],
  ['never comes', () => fail()],
  ['can not be read', () => ({ ...toBooking(), bookingId: null })],
])('a trip whose first answer %s is found, and not started twice', async (_, answer) => {
  answers[START] = [answer];
  await openMap();
  await press('Start tur');
  await findSheet('Avslutt tur');
  expect(asked(START)).toEqual([[START, expect.objectContaining({ recurringPaymentId: 8 })]]);
});

test('a refused start says why, and can be tried again', async () => {
  answers[START] = [refuse];
  await openMap();
  await press('Start tur');
  await screen.findByText('Parker i en tillatt sone.');
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(screen.queryByText('Starter tur')).toBeNull();
  await press('Start tur');
  await findSheet('Avslutt tur');
});

/** The operator's last word on a start, of which nothing is done. */
const endStart = (end?: ShmoBookingState, answer: () => unknown = toBooking) => {
  return () => {
    state = end;
    return answer();
  };
};

test.each<[string, () => unknown, string]>([
  ['does not know who asks', endStart(undefined, () => fail(401)), 'Noe gikk galt'],
  ['is asked too often', endStart(undefined, () => fail(429)), 'Noe gikk galt'],
  ['cancels at once', endStart('CANCELLED'), 'Operatøren har avbrutt turen'],
])('nothing is starting when the operator %s', async (_, answer, message) => {
  await openMap();
  await screen.findByText('Start tur');
  answers[START] = [answer];
  answers[READ_ACTIVE] = [loseAnswer, loseAnswer];
  await press('Start tur');
  await screen.findByText(message);
  await screen.findByText('Start tur');
  expect(screen.queryByText('Starter tur')).toBeNull();
});

test('after a start without an answer only the same scooter can be tried again, once the operator has told', async () => {
  answers[START] = [endStart(undefined, fail)];
  await openMap();
  await press('Start tur');
  await screen.findByText('Noe gikk galt');
  cleanup();
  await openMap('anna', 'another');
  await screen.findByText(/Vi vet ikke ennå om turen har startet/);
  expect(screen.queryByText('Start tur')).toBeNull();
  cleanup();
  await openMap();
  await screen.findByText('Start tur');
  state = 'IN_USE';
  await press('Start tur');
  await findSheet('Avslutt tur');
  expect(asked(START)).toHaveLength(1);
});

test('while nobody knows of a trip, none is started before the operator has told', async () => {
  answers[READ_ACTIVE] = [loseAnswer, loseAnswer];
  await openMap();
  await waitFor(() => expect(asked(READ_ACTIVE)).toHaveLength(1));
  await press('Start tur');
  await screen.findByText('Noe gikk galt');
  state = 'IN_USE';
  await press('Start tur');
  await findSheet('Avslutt tur');
  expect(asked(START)).toEqual([]);
});

test('a trip that begins after all hope for its answer was given up is found by itself', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  answers[START] = [
    () => {
      state = undefined;
      return fail();
    },
  ];
  await openMap();
  await press('Start tur');
  await screen.findByText('Noe gikk galt');
  state = 'IN_USE';
  await act(() => vi.advanceTimersByTimeAsync(15_000));
  await findSheet('Avslutt tur');
});

test('a trip that began on another phone gets no company while the operator is being asked for it', async () => {
  await openMap();
  await screen.findByText('Start tur');
  answers[READ_ACTIVE] = [neverAnswer];
  await leaveAndReturn();
  state = 'IN_USE';
  await press('Start tur');
  await findSheet('Avslutt tur');
  expect(asked(START)).toEqual([]);
});

test('an answer from before the start does not take the trip away', async () => {
  const answerStart = holdAnswer(START);
  await openMap();
  await press('Start tur');
  await waitFor(() => expect(asked(START)).toHaveLength(1));
  const answerLate = holdAnswer(READ_ACTIVE);
  await leaveAndReturn();
  expect(answers[READ_ACTIVE]).toEqual([]);
  await answerStart(toBooking());
  await findSheet('Avslutt tur');
  await answerLate(null);
  fireEvent.click(screen.getByTestId('closeButton'));
  await press('Avslutt tur');
  await findSheet('Avslutt tur');
});

test.each([
  ['arrives', undefined],
  ['is lost', loseAnswer],
])('a trip ends with a photo when the answer %s', async (_, answer) => {
  state = 'IN_USE';
  if (answer) answers[EVENT] = [answer, answer];
  await openMap();
  await endTrip();
  await screen.findByText('Ta bilde av sparkesykkelen');
  await sendPhoto();
  await findSheet('40.00 kr');
  expect(asked(EVENT).map(([, body]) => body)).toEqual([
    { event: 'START_FINISHING' },
    { event: 'FINISH', fileName: 'scooterPhoto.jpg', fileType: 'image/jpg', fileData: 'cGhvdG8=' },
  ]);
  expect(getOpenRoutes()).toEqual(['Map']);
});

test.each([
  { state: 'UNHEARD_OF', pricingPlan: {}, asset: { stateOfCharge: 'full', formFactor: 'HOVERBOARD' } },
  { asset: { operator: { id: 'kystspark' }, formFactor: 'MOPED' } },
])('a trip can be ended, however little the operator tells of it: %j', async (told) => {
  state = 'IN_USE';
  const tellLittle = () => ({ bookingId: ID, ...told });
  Object.assign(answers, { [READ_ACTIVE]: [tellLittle], [READ]: [tellLittle], [EVENT]: [tellLittle] });
  await openMap();
  const sheet = await screen.findByRole('dialog');
  expect(sheet.textContent).not.toMatch(/undefined|null|NaN|0 kr/);
  await endTrip();
  await screen.findByText('Ta bilde av sparkesykkelen');
  await sendPhoto();
  await findSheet('40.00 kr');
});

test('a trip whose end has begun gets its photo, though the app does not know the state', async () => {
  state = 'IN_USE';
  const tellOddly = () => ({ ...toBooking(), state: 'PHOTO_MISSING' });
  Object.assign(answers, {
    [READ_ACTIVE]: [tellOddly],
    [READ]: [tellOddly, tellOddly],
    // It is ending already.
    [EVENT]: [refuse],
  });
  await openMap();
  await endTrip();
  await screen.findByText('Ta bilde av sparkesykkelen');
});

test('a trip in a state that the app does not know goes by itself once it is over', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  state = 'IN_USE';
  answers[READ_ACTIVE] = [() => ({ ...toBooking(), state: 'UNHEARD_OF' })];
  answers[READ] = [neverAnswer];
  await openMap();
  await findSheet('Avslutt tur');
  fireEvent.click(screen.getByTestId('closeButton'));
  await screen.findByText('Avslutt tur');
  state = undefined;
  await act(() => vi.advanceTimersByTimeAsync(15_000));
  await waitFor(() => expect(screen.queryByText('Avslutt tur')).toBeNull());
});

test('a trip that is over makes room for the next one, though the operator still names it', async () => {
  state = 'FINISHED';
  answers[READ_ACTIVE] = [toBooking, toBooking];
  await openMap();
  await waitFor(() => expect(asked(READ_ACTIVE)).toHaveLength(1));
  await press('Start tur');
  await findSheet('Avslutt tur');
});

test('a trip that can not be ended here goes on, and says why', async () => {
  state = 'IN_USE';
  answers[EVENT] = [refuse];
  await openMap();
  await endTrip();
  await findSheet('Parker i en tillatt sone.');
  expect(getOpenRoutes()).toEqual(['Map']);
  await endTrip();
  await screen.findByText('Ta bilde av sparkesykkelen');
});

test('a scooter that is still being unlocked gets no company, and shows its trip by itself', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  state = 'NOT_STARTED';
  await openMap();
  await press('Start tur');
  await waitFor(() => expect(asked(READ_ACTIVE)).toHaveLength(2));
  state = 'IN_USE';
  await act(() => vi.advanceTimersByTimeAsync(15_000));
  await findSheet('Avslutt tur');
  expect(asked(START)).toEqual([]);
});

test('a trip that the operator has cancelled goes when the traveller ends it', async () => {
  state = 'IN_USE';
  await openMap();
  await findSheet('Avslutt tur');
  answers[EVENT] = [refuse];
  state = 'CANCELLED';
  await endTrip();
  await closeAlert('Operatøren har avbrutt turen');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await waitFor(() => expect(screen.queryByText('Avslutt tur')).toBeNull());
});

test('a trip that somebody else has ended is told as over', async () => {
  state = 'PAUSED';
  await openMap();
  await findSheet('Avslutt tur');
  state = 'FINISHED';
  await endTrip();
  await findSheet('40.00 kr');
});

test.each([
  ['the photo can not be read', () => vi.mocked(shrinkPhoto).mockRejectedValueOnce(new Error('Broken'))],
  ['the operator refuses', () => (answers[EVENT] = [refuse])],
  ['nobody can be reached', () => Object.assign(answers, { [EVENT]: [refuse], [READ]: [refuse] })],
])('nothing has ended when %s: the camera stays, and the map still has the trip', async (_, arrange) => {
  state = 'FINISHING';
  await openMap();
  await press('Avslutt tur');
  arrange();
  await sendPhoto();
  await closeAlert();
  await screen.findByText('Velg et bilde');

  act(() => navigationRef.goBack());
  await findSheet('Avslutt tur');
  await press('Avslutt tur');
  await sendPhoto();
  await findSheet('40.00 kr');
});

test('a photo that is not enough leads back to the running trip', async () => {
  state = 'FINISHING';
  await openMap();
  await press('Avslutt tur');
  answers[EVENT] = [() => ({ ...toBooking(), state: (state = 'FINISHING') })];
  await sendPhoto();
  await findSheet('Avslutt tur');
  expect(screen.queryByText('Tur avsluttet')).toBeNull();
});

test('a trip that has ended meanwhile asks for no second photo', async () => {
  state = 'FINISHING';
  await openMap();
  await findSheet('Avslutt tur');
  state = 'FINISHED';
  await press('Avslutt tur');
  await findSheet('40.00 kr');
  expect(getOpenRoutes()).toEqual(['Map']);
});

const neverAnswer = () => new Promise(() => {});

/** Closes the app, and opens it where the operator is silent, or says something else. */
async function restartInSilence(answer: () => unknown = loseAnswer) {
  cleanup();
  Object.assign(answers, { [READ]: [neverAnswer], [READ_ACTIVE]: [answer] });
  await openMap();
}

test('a start without an answer stays in sight, with help, until the operator tells of the trip', async () => {
  answers[START] = [neverAnswer];
  await openMap();
  await press('Start tur');
  await waitFor(() => expect(asked(START)).toHaveLength(1));
  await restartInSilence();
  await press('Starter tur');
  await press('Trenger du hjelp?');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Root_ScooterHelpScreen',
    params: { operatorId: 'kystspark', vehicleId: 'scooter' },
  });
  act(() => navigationRef.goBack());
  await findSheet('Avslutt tur');
});

test.each([
  ['is silent', loseAnswer],
  ['does not find it', () => fail(404)],
  ['can not be understood', () => ({ state: 'FINISHED' })],
])('a running trip stays in sight while the operator %s, for its own traveller only', async (_, answer) => {
  state = 'IN_USE';
  await openMap();
  await findSheet('Avslutt tur');
  await restartInSilence(answer);
  await findSheet('Trenger du hjelp?');
  fireEvent.click(screen.getByTestId('closeButton'));
  await screen.findByText('Avslutt tur');

  cleanup();
  state = undefined;
  answers[READ_ACTIVE] = [loseAnswer];
  const { changeAccount } = await openMap('berit');
  await screen.findByText('Start tur');
  expect(screen.queryByText('Avslutt tur')).toBeNull();
  // The operator has told that it is over.
  changeAccount({ userId: 'anna' });
  await waitFor(() => expect(localStorage.getItem('@ORV_scooter_ride_anna')).toBeNull());
  await waitFor(() => expect(screen.queryByText('Avslutt tur')).toBeNull());
});

test('what a trip has cost waits for its own traveller only', async () => {
  state = 'IN_USE';
  const answerLate = holdAnswer(EVENT);
  const { changeAccount } = await openMap();
  await endTrip();
  await screen.findByText('Avslutter tur');
  await press('Trenger du hjelp?');
  state = 'FINISHED';
  await answerLate(toBooking());
  changeAccount({ userId: 'berit' });
  act(() => navigationRef.goBack());
  await screen.findByText('Start tur');
  expect(screen.queryByText('Tur avsluttet')).toBeNull();
});

/** The operator's next answer to the request, to be given late. */
function holdAnswer(request: string) {
  let answerLate = (_: unknown) => {};
  answers[request] = [() => new Promise((resolve) => (answerLate = resolve))];
  return (answer: unknown) => act(async () => answerLate(answer));
}

test('a start that is answered after a change of user is shown to the one who asked', async () => {
  onTestFinished(() => setCurrentUserId(''));
  const answerLate = holdAnswer(START);
  const { changeAccount } = await openMap();
  await press('Start tur');
  await waitFor(() => expect(asked(START)).toHaveLength(1));
  const booking = toBooking();
  state = undefined;
  setCurrentUserId('berit');
  changeAccount({ userId: 'berit' });
  await answerLate(booking);
  await screen.findByText('Start tur');
  expect(screen.queryByText('Avslutt tur')).toBeNull();

  answers[READ_ACTIVE] = [loseAnswer];
  changeAccount({ userId: 'anna' });
  await findSheet('Avslutt tur');
});

test.each<[string, () => void, ShmoBookingState]>([
  ['looked for help', () => fireEvent.click(screen.getByText('Trenger du hjelp?')), 'FINISHING'],
  ['logged out', () => setCurrentUserId('berit'), 'FINISHED'],
])('a late answer to the end of a trip opens nothing for somebody who %s', async (_, goOn, end) => {
  onTestFinished(() => setCurrentUserId(''));
  state = 'IN_USE';
  const answerLate = holdAnswer(EVENT);
  await openMap();
  await endTrip();
  await screen.findByText('Avslutter tur');
  act(goOn);
  const openRoutes = getOpenRoutes();
  state = end;
  await answerLate(toBooking());
  await waitFor(() => expect(screen.queryByText('Avslutter tur')).toBeNull());
  expect(getOpenRoutes()).toEqual(openRoutes);
  expect(screen.queryByText('Tur avsluttet')).toBeNull();
});
