import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AxiosError, type AxiosResponse } from 'axios';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import type { ProfileDetails } from '@/domain/profile/profileApi';
import type { FareContract } from '@/domain/ticketing/types';
import { errorReporter } from '@/platform/errorReporter';
import { keyValueStore } from '@/platform/keyValueStore';
import { beforeUserChange } from '@/platform/userChange';
import { countRequests, operator, renderRoutes } from '@/testing/renderRoutes';
import type { Traveller } from '@/testing/Surroundings';
import { Profile_DeleteProfileScreen } from './Profile_DeleteProfileScreen';
import { Profile_EditProfileScreen } from './Profile_EditProfileScreen';
import { Profile_RootScreen } from './Profile_RootScreen';

type Answer = () => Promise<unknown>;
const fail = (): Promise<never> => Promise.reject(new AxiosError('No network', 'ERR_NETWORK'));
const refuse = (errorCode: number) => () => {
  const data = { upstreamError: JSON.stringify({ errorCode, shortNorwegian: 'Nei' }) };
  return Promise.reject(new AxiosError('Nei', '', undefined, null, { status: 400, data } as AxiosResponse));
};

/** Each request for the profile gets the next answer. The last one repeats. */
function answerWith(answers: Partial<Record<'get' | 'patch' | 'delete', Answer[]>>) {
  operator.mockImplementation((request) => {
    const [method, path] = request.split(' ') as [keyof typeof answers, string];
    const next = path === '/profile/v1' ? (answers[method] ?? []) : [];
    const answer = next.length > 1 ? next.shift() : next[0];
    return answer?.() ?? new Promise(() => {});
  });
}
const accept: Answer = async () => ({});

beforeEach(() => {
  localStorage.clear();
  vi.clearAllMocks();
  document.querySelectorAll('dialog').forEach((dialog) => dialog.remove());
});

const open = (screenToOpen: typeof Profile_EditProfileScreen, { auth, ...traveller }: Traveller = {}) =>
  renderRoutes({ Screen: screenToOpen }, [{ name: 'Screen' }], {
    auth: {
      authenticationType: 'phone',
      phoneNumber: '+4790000001',
      customerNumber: 1234567,
      userId: 'kari',
      ...auth,
    },
    ...traveller,
  });

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
const findDialog = (text: string) =>
  waitFor(() => expect(document.querySelector('dialog')?.textContent).toContain(text));
/** Gives time for what must not happen. What must is waited for. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/** Two questions at once, as two quick presses may open them, and "yes" to both. */
async function answerTwice(question: string | RegExp, answer: string) {
  const button = screen.getByRole('button', { name: question });
  const findDialogs = () => document.querySelectorAll('dialog');
  const earlier = findDialogs().length;
  fireEvent.click(button);
  fireEvent.click(button);
  await waitFor(() => expect(findDialogs()).toHaveLength(earlier + 2));
  for (const dialog of findDialogs()) {
    const yes = [...dialog.querySelectorAll('button')].find(({ textContent }) => textContent === answer);
    act(() => yes?.click());
  }
  await settle();
}

test('the travel token goes before its owner, and both only once', async () => {
  const { clearTokenAtLogout, signOut, retry } = await open(Profile_RootScreen);
  vi.mocked(clearTokenAtLogout).mockImplementation(async () => expect(signOut).not.toHaveBeenCalled());
  await answerTwice('Logg ut', 'Logg ut');
  await waitFor(() => expect(signOut).toHaveBeenCalledTimes(1));
  expect(clearTokenAtLogout).toHaveBeenCalledTimes(1);
  expect(retry).not.toHaveBeenCalled();
  expect(errorReporter.notify).not.toHaveBeenCalled();
});

test.each([
  { before: 'they log out', opened: Profile_RootScreen, button: 'Logg ut' },
  { before: 'their account is deleted', opened: Profile_DeleteProfileScreen, button: /kundeprofil/ },
])('whoever is on a scooter ride is told so before $before, however early they press', async (example) => {
  localStorage.setItem(
    '@ORV_scooter_ride_kari',
    JSON.stringify({ askedAt: Date.now(), operatorId: 'kystspark' }),
  );
  let goOn = () => {};
  const isPressed = new Promise<void>((resolve) => (goOn = resolve));
  const getItem = vi.spyOn(keyValueStore, 'getItem').mockImplementation(async (key) => {
    if (key.includes('scooter_ride')) await isPressed;
    return localStorage.getItem(key);
  });
  onTestFinished(() => getItem.mockRestore());
  await open(example.opened, { remoteConfig: { enable_shmo_deep_integration: true } });
  press(example.button);
  goOn();
  await findDialog('tur med elsparkesykkel');
});

test('a travel token that cannot be removed keeps nobody logged in', async () => {
  const { clearTokenAtLogout, signOut } = await open(Profile_RootScreen);
  vi.mocked(clearTokenAtLogout).mockImplementation(fail);
  await answerTwice('Logg ut', 'Logg ut');
  await waitFor(() => expect(signOut).toHaveBeenCalledTimes(1));
  expect(errorReporter.notify).toHaveBeenCalledTimes(1);
});

test('whoever could not be logged out hears of it, gets the travel token back, and may try again', async () => {
  const signOut = vi.fn(fail);
  const { retry } = await open(Profile_RootScreen, { auth: { signOut } });
  await answerTwice('Logg ut', 'Logg ut');
  await findDialog('noe gikk galt');
  expect(retry).toHaveBeenCalledTimes(1);
  await answerTwice('Logg ut', 'Logg ut');
  await waitFor(() => expect(signOut).toHaveBeenCalledTimes(2));
});

test('an account that is gone is left, if not at once then at the next try', async () => {
  answerWith({ delete: [accept, fail] });
  const signOut = vi.fn(async () => {}).mockImplementationOnce(fail);
  await open(Profile_DeleteProfileScreen, { auth: { signOut, userId: 'gone' } });
  await answerTwice(/kundeprofil/, 'OK');
  await findDialog('Logg ut');
  expect(signOut).toHaveBeenCalledTimes(1);
  act(() => navigationRef.resetRoot({ routes: [{ name: 'Screen' }] }));
  await answerTwice(/kundeprofil/, 'OK');
  await waitFor(() => expect(signOut).toHaveBeenCalledTimes(2));
  expect(countRequests('delete /profile')).toBe(1);
});

test('what is being paid is cancelled before the account goes', async () => {
  answerWith({ delete: [accept] });
  const deletions: number[] = [];
  onTestFinished(beforeUserChange(async () => void deletions.push(countRequests('delete /profile'))));
  await open(Profile_DeleteProfileScreen, { auth: { userId: 'leaving' } });
  await answerTwice(/kundeprofil/, 'OK');
  await waitFor(() => expect(countRequests('delete /profile')).toBe(1));
  expect(deletions).toEqual([0]);
});

test('nobody deletes an account twice by coming back meanwhile', async () => {
  answerWith({ delete: [() => new Promise(() => {})] });
  await open(Profile_DeleteProfileScreen);
  await answerTwice(/kundeprofil/, 'OK');
  act(() => navigationRef.resetRoot({ routes: [{ name: 'Screen' }] }));
  press(/kundeprofil/);
  await settle();
  expect(document.querySelector('dialog')).toBeNull();
  expect(countRequests('delete /profile')).toBe(1);
});

test('an account that could not be deleted stays, and the traveller hears of it', async () => {
  answerWith({ delete: [fail] });
  const { signOut } = await open(Profile_DeleteProfileScreen);
  await answerTwice(/kundeprofil/, 'OK');
  await findDialog('Feil ved sletting');
  expect(signOut).not.toHaveBeenCalled();
});

test('an account with a ticket for tomorrow cannot be deleted', async () => {
  const startDateTime = new Date(Date.now() + 86_400_000);
  const ticket = { state: 1, travelRights: [{ startDateTime, endDateTime: startDateTime }] } as FareContract;
  await open(Profile_DeleteProfileScreen, { fareContracts: [ticket] });
  screen.getByText(/mens du har aktive billetter/);
  press(/kundeprofil/);
  await settle();
  expect(document.querySelector('dialog')).toBeNull();
});

test('an account is not deleted before it is known whether it has tickets', async () => {
  await open(Profile_DeleteProfileScreen, { isLoadingFareContracts: true });
  press(/kundeprofil/);
  await settle();
  expect(document.querySelector('dialog')).toBeNull();
});

const kari: ProfileDetails = { firstName: 'Kari', surname: '_', email: 'kari@orv.example' };
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

test('changed details are saved, and shown as the operator has stored them', async () => {
  const changed = { ...kari, email: 'k@orv.no' };
  answerWith({ get: [async () => kari, async () => changed], patch: [accept] });
  await open(Profile_EditProfileScreen);
  await screen.findByDisplayValue('Kari');
  expect(screen.getByLabelText('Etternavn')).toHaveProperty('value', '');

  type('E-postadresse', 'kari');
  press('Lagre');
  screen.getByText('Feil formatering');
  expect(countRequests('patch /profile')).toBe(0);

  type('E-postadresse', 'K@orv.no');
  expect(screen.queryByText('Feil formatering')).toBeNull();
  press('Lagre');
  await screen.findByText('Profil oppdatert.');
  const saved = { firstName: 'Kari', surname: '', email: 'K@orv.no' };
  expect(operator).toHaveBeenCalledWith('patch /profile/v1', saved);
  screen.getByDisplayValue('k@orv.no');
});

test('an e-mail address that somebody else has is told from other failures', async () => {
  answerWith({ get: [async () => kari], patch: [refuse(602), fail] });
  await open(Profile_EditProfileScreen);
  await screen.findByDisplayValue('Kari');
  press('Lagre');
  await screen.findByText('E-postadressen er allerede i bruk');
  press('Lagre');
  await waitFor(() => expect(screen.queryByText('E-postadressen er allerede i bruk')).toBeNull());
  await screen.findByText(/Vi fikk ikke til å oppdatere/);
});

test('what could not be loaded can be neither seen nor saved until it is there', async () => {
  answerWith({ get: [fail, async () => kari] });
  await open(Profile_EditProfileScreen);
  await screen.findByText(/Vi fikk ikke hentet/);
  expect(screen.queryByRole('button', { name: 'Lagre' })).toBeNull();
  press(/Prøv på nytt/);
  await screen.findByDisplayValue('Kari');
});

test('what was changed is saved, and stays, also when the details cannot be loaded again', async () => {
  answerWith({ get: [async () => kari, fail], patch: [accept] });
  await open(Profile_EditProfileScreen);
  await screen.findByDisplayValue('Kari');
  type('Fornavn', 'Karianne');
  press('Lagre');
  await screen.findByText('Profil oppdatert.');
  screen.getByDisplayValue('Karianne');
});

test('the next user never sees the details of the one before', async () => {
  answerWith({ get: [async () => kari, () => new Promise(() => {})] });
  const { changeAccount } = await open(Profile_EditProfileScreen);
  await screen.findByDisplayValue('Kari');
  changeAccount({ authenticationType: 'phone', userId: 'ola' });
  expect(screen.queryByDisplayValue('Kari')).toBeNull();
});
