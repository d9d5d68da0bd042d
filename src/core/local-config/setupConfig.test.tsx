import { beforeEach, expect, test, vi } from 'vitest';
import type { AuthUser } from '@/platform/firebase/auth';

const stored = new Map<string, string>();
const keyValueStore = {
  getItem: vi.fn(async (key: string) => stored.get(key) ?? null),
  setItem: async (key: string, value: string) => void stored.set(key, value),
  multiGet: vi.fn(async (keys: string[]) => keys.map((key) => [key, stored.get(key) ?? null])),
  setAppGroupName: vi.fn(async () => undefined),
};
const auth = { getCurrentUser: vi.fn(), signOut: vi.fn(async () => undefined) };
vi.mock('@/platform/keyValueStore', () => ({ keyValueStore }));
vi.mock('@/platform/firebase/auth', () => auth);

const leaveUser = (user: Pick<AuthUser, 'isAnonymous'>) => {
  const deleteUser = vi.fn<() => Promise<unknown>>(async () => undefined);
  auth.getCurrentUser.mockResolvedValue({ ...user, delete: deleteUser });
  return deleteUser;
};

/** Each start loads the app anew. */
async function startApp() {
  vi.resetModules();
  const { setupConfig } = await import('./setupConfig');
  const { loadLocalConfig } = await import('./useLocalConfig');
  await setupConfig();
  return (await loadLocalConfig()).installId;
}

beforeEach(() => {
  vi.resetAllMocks();
  auth.signOut.mockResolvedValue(undefined);
  stored.clear();
});

test('an installation keeps its id, and its user, from start to start', async () => {
  const installId = await startApp();
  expect(installId).toMatch(/^[0-9a-f-]{36}$/);
  const deleteUser = leaveUser({ isAnonymous: true });
  expect(await startApp()).toBe(installId);
  expect(deleteUser).not.toHaveBeenCalled();
});

test('a new installation removes the anonymous user of an earlier one, and signs out any other', async () => {
  const deleteUser = leaveUser({ isAnonymous: true });
  await startApp();
  expect(deleteUser).toHaveBeenCalledOnce();
  expect(auth.signOut).not.toHaveBeenCalled();

  stored.clear();
  leaveUser({ isAnonymous: false });
  await startApp();
  expect(auth.signOut).toHaveBeenCalledOnce();
});

test.each([
  ['without a network', () => Promise.reject(new Error('No network')), async () => undefined],
  ['on a hanging connection', () => new Promise(() => {}), async () => undefined],
  [
    'whom the server no longer knows',
    () => Promise.reject(new Error('auth/user-not-found')),
    () => Promise.reject(new Error('auth/no-current-user')),
  ],
])('a leftover user %s is left behind, and the next start keeps the new one', async (_, remove, signOut) => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  leaveUser({ isAnonymous: true }).mockImplementation(remove);
  auth.signOut.mockImplementation(signOut);
  const start = startApp();
  await vi.waitFor(() => expect(auth.getCurrentUser).toHaveBeenCalled(), { timeout: 10_000 });
  await vi.advanceTimersByTimeAsync(2000);
  expect(await start).toBe(stored.get('install_id'));
  expect(auth.signOut).toHaveBeenCalledOnce();
  vi.useRealTimers();

  const deleteNewUser = leaveUser({ isAnonymous: true });
  await startApp();
  expect(deleteNewUser).not.toHaveBeenCalled();
});

test.each([
  [
    'the id can not be read',
    () => {
      keyValueStore.getItem.mockRejectedValue(new Error('Full'));
      keyValueStore.multiGet.mockRejectedValue(new Error('Full'));
    },
  ],
  [
    'the store of the app group can not be reached',
    () => {
      keyValueStore.setAppGroupName.mockRejectedValue(new Error('No group'));
      keyValueStore.getItem.mockResolvedValue(null);
      keyValueStore.multiGet.mockResolvedValue([['install_id', null]]);
    },
  ],
])('neither user nor id is lost when %s', async (_problem, breakStore) => {
  stored.set('install_id', 'the old id');
  breakStore();
  const deleteUser = leaveUser({ isAnonymous: true });
  expect(await startApp()).toMatch(/^[0-9a-f-]{36}$/);
  expect(deleteUser).not.toHaveBeenCalled();
  expect(stored.get('install_id')).toBe('the old id');
});

test('a first start has its id also when the script of the login gets lost', async () => {
  auth.getCurrentUser.mockRejectedValue(new Error('Loading module failed'));
  expect(await startApp()).toBe(stored.get('install_id'));
});
