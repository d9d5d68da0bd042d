import { beforeEach, expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import { keyValueStore } from '@/platform/keyValueStore';
import { readStored } from './readStored';
import { runInQueue } from './runInQueue';
import { storage } from './storage';
import { StoredList } from './StoredList';

vi.mock('@/platform/errorReporter', () => ({ errorReporter: { notify: vi.fn(), leaveBreadcrumb: vi.fn() } }));

const stored = new Map<string, string>();
const failing = vi.fn<() => Promise<never>>(() => Promise.reject(new Error('The disk is full')));

beforeEach(() => {
  vi.restoreAllMocks();
  vi.mocked(errorReporter.notify).mockClear();
  vi.mocked(errorReporter.leaveBreadcrumb).mockClear();
  stored.clear();
  vi.spyOn(keyValueStore, 'getItem').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValueStore, 'setItem').mockImplementation(async (key, value) => void stored.set(key, value));
  vi.spyOn(keyValueStore, 'getAllKeys').mockImplementation(async () => [...stored.keys()]);
  vi.spyOn(keyValueStore, 'multiGet').mockImplementation(async (keys) =>
    keys.map((key) => [key, stored.get(key) ?? null]),
  );
});

test('several keys come in the order asked', async () => {
  await storage.set('b', '2');
  expect(await storage.getMulti(['a', 'b'])).toEqual([
    ['a', undefined],
    ['b', '2'],
  ]);
});

test.each([
  ['get', 'getItem', () => storage.get('a')],
  ['set', 'setItem', () => storage.set('a', '1')],
  ['getMulti', 'multiGet', () => storage.getMulti(['a'])],
  ['getAll', 'getAllKeys', () => storage.getAll()],
] as const)('a failing %s gives no value and one report', async (_name, method, call) => {
  vi.spyOn(keyValueStore, method).mockImplementation(failing);
  expect(await call()).toBeUndefined();
  expect(errorReporter.notify).toHaveBeenCalledOnce();
});

test('what opens doors stays out of the traces, and how somebody pays', async () => {
  const secrets = ['vipps_state', 'vipps_nonce', '@ORV_travel_token', '@ORV_saved_payment_methods'];
  for (const key of [...secrets, '@ORV_order_under_way_anna', '@ORV_language']) {
    await storage.set(key, `value of ${key}`);
    await storage.get(key);
  }
  const traces = vi.mocked(errorReporter.leaveBreadcrumb).mock.calls.map(([, facts]) => facts?.value);
  expect(traces.filter(Boolean)).toEqual(['value of @ORV_language', 'value of @ORV_language']);
});

test('an absent key is not a failed read', async () => {
  expect(await readStored('install_id')).toEqual({ isRead: true, value: undefined });
  vi.spyOn(keyValueStore, 'getItem').mockImplementation(failing);
  vi.spyOn(keyValueStore, 'multiGet').mockImplementation(failing);
  expect(await readStored('install_id')).toEqual({ isRead: false, value: undefined });
});

test('nothing counts as absent while the store of the widgets is out of reach', async () => {
  vi.spyOn(keyValueStore, 'setAppGroupName').mockImplementation(failing);
  await storage.setAppGroupName('group');
  expect(await readStored('install_id')).toMatchObject({ isRead: false });
  stored.set('install_id', '1');
  expect(await readStored('install_id')).toEqual({ isRead: true, value: '1' });
});

test('changes of one key wait for each other, also after a failure', async () => {
  const add = (text: string) =>
    runInQueue('list', async () => storage.set('list', ((await storage.get('list')) ?? '') + text));
  const failure = runInQueue('list', async () => {
    throw new Error('no');
  });
  await Promise.all([add('a'), expect(failure).rejects.toThrow('no'), add('b'), add('c')]);
  expect(await storage.get('list')).toBe('abc');
});

test.each([
  ['[{"id":"1"},null]', [{ id: '1' }]],
  ['{"id":"1"}', []],
  ['null', []],
  ['[{"id":', []],
])('the stored text %s is read as the list %j', async (text, items) => {
  stored.set('favourites', text);
  expect(await new StoredList('favourites').read()).toEqual(items);
});
