import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';

/** Firebase, which keeps the user of the answer that comes last. */
const firebase = vi.hoisted(() => ({
  user: '',
  answers: {} as Record<string, () => Promise<void>>,
  logIn: (_signIn: () => unknown) => {},
}));
vi.mock('./sdk', () => {
  const signIn = (name: string) =>
    new Promise((resolve) => {
      firebase.answers[name] = async () => {
        firebase.user = name;
        resolve({ user: { uid: name } });
        await new Promise((next) => setTimeout(next));
      };
    });
  let anonymousUsers = 0;
  return {
    getAuth: () => 'auth',
    signInAnonymously: () => signIn(`nobody ${++anonymousUsers}`),
    signInWithCustomToken: (_: string, token: string) => signIn(token),
    async sendCode(_phoneNumber: string, _isRepeated: boolean, logIn: typeof firebase.logIn) {
      firebase.logIn = logIn;
      return {};
    },
    signInAgain: async ({ uid }: { uid: string }) => void (firebase.user = uid),
  };
});

beforeEach(() => {
  vi.resetModules();
  Object.assign(firebase, { user: '', answers: {} });
});

const begun = (name: string) => expect.poll(() => firebase.answers).toHaveProperty([name]);

test('of two logins the later one counts, also when its answer comes first', async () => {
  const { signInWithCustomToken } = await import('./auth');
  void signInWithCustomToken('Kari');
  await begun('Kari');
  void signInWithCustomToken('Ola');
  await begun('Ola');
  await firebase.answers.Ola!();
  await firebase.answers.Kari!();
  expect(firebase.user).toBe('Ola');
});

test('a code that took long to check replaces nobody who has logged in meanwhile', async () => {
  const { signInWithCustomToken, takePlaceForSignIn } = await import('./auth');
  const place = takePlaceForSignIn();
  void signInWithCustomToken('Ola');
  await begun('Ola');
  await firebase.answers.Ola!();
  await signInWithCustomToken('Kari', place);
  expect(firebase.user).toBe('Ola');
});

test('a first user who comes late logs nobody out, nor replaces another first user', async () => {
  const { signInFirstUser, signInWithCustomToken, signInAnonymously } = await import('./auth');
  void signInFirstUser();
  await begun('nobody 1');
  void signInFirstUser();
  await begun('nobody 2');
  await firebase.answers['nobody 2']!();
  await firebase.answers['nobody 1']!();
  expect(firebase.user).toBe('nobody 2');

  void signInWithCustomToken('Kari');
  await begun('Kari');
  await firebase.answers.Kari!();
  void signInAnonymously();
  await begun('nobody 3');
  await firebase.answers['nobody 3']!();
  expect(firebase.user).toBe('nobody 3');
});

test('a code that comes late logs nobody in who has left the login, whoever has read it', async () => {
  const { signInWithCustomToken, signInWithPhoneNumber } = await import('./auth');
  const visit = new AbortController();
  const { confirm } = await signInWithPhoneNumber('+4790000001', false, visit.signal);
  visit.abort();
  const signIn = vi.fn();
  firebase.logIn(signIn);
  await expect(confirm('123456')).rejects.toThrow('left');
  // Whoever logs in next comes after it.
  void signInWithCustomToken('Ola');
  await begun('Ola');
  expect(signIn).not.toHaveBeenCalled();
});

test('whoever leaves has five seconds to end what only they can', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { beforeUserChange } = await import('../userChange');
  const { signInWithCustomToken } = await import('./auth');
  const farewell = vi.fn(() => new Promise<void>(() => {}));
  beforeUserChange(farewell);
  void signInWithCustomToken('Kari');
  await expect.poll(() => farewell).toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(4900);
  expect(firebase.answers).toEqual({});
  await vi.advanceTimersByTimeAsync(100);
  expect(firebase.answers).toHaveProperty('Kari');
});

test.each([
  { who: 'has left', leaves: true, newUser: undefined },
  { who: 'stays', leaves: false, newUser: 'Kari' },
])('while the last user says farewell, purchases wait for a traveller who $who', async (example) => {
  const { beforeUserChange } = await import('../userChange');
  const { waitForSignIn } = await import('./signInUnderWay');
  const { signInWithCustomToken } = await import('./auth');
  let goOn = () => {};
  const farewell = vi.fn(() => new Promise<void>((resolve) => (goOn = resolve)));
  beforeUserChange(farewell);
  const visit = new AbortController();
  signInWithCustomToken('Kari', undefined, visit.signal).catch(() => undefined);
  await expect.poll(() => farewell).toHaveBeenCalled();
  const newUser = waitForSignIn();
  if (example.leaves) visit.abort();
  goOn();
  if (!example.leaves) await begun('Kari');
  await firebase.answers.Kari?.();
  expect(await newUser).toBe(example.newUser);
  expect(firebase.user).toBe(example.newUser ?? '');
});
