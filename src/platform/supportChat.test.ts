import { expect, test, vi } from 'vitest';

const phone = vi.hoisted(() => ({
  isStarted: false,
  isListening: false,
  tell: (_event: { count: number }) => {},
  calls: [] as string[],
}));

vi.mock('react-native', () => ({
  Platform: { OS: 'android' },
  NativeModules: {},
  NativeEventEmitter: class {
    addListener(_name: string, listener: typeof phone.tell) {
      phone.tell = (event) => phone.isListening && listener(event);
      return { remove: () => {} };
    }
  },
}));

vi.mock('@intercom/intercom-react-native', () => ({
  IntercomEvents: {},
  Space: {},
  default: {
    initialize: async () => {
      phone.isStarted = true;
    },
    getUnreadConversationCount: async () => 1,
    logout: async () => phone.calls.push('log out'),
    loginUnidentifiedUser: async () => phone.calls.push('log in'),
    updateUser: async () => phone.calls.push('update'),
    // As on Android, where a chat that has not started has nothing to listen to.
    bootstrapEventListeners() {
      phone.isListening = phone.isStarted;
      return () => {
        phone.isListening = false;
      };
    },
  },
}));

test('new messages count from the moment that the chat starts until nobody asks any more', async () => {
  vi.stubEnv('EXPO_PUBLIC_INTERCOM_ANDROID_KEY', 'android_sdk-1');
  const { supportChat } = await import('./supportChat');
  const onChange = vi.fn();
  const end = supportChat.followUnreadCount(onChange);
  await expect.poll(() => onChange).toHaveBeenLastCalledWith(1);
  phone.tell({ count: 2 });
  expect(onChange).toHaveBeenLastCalledWith(2);
  end();
  expect(phone.isListening).toBe(false);
});

test('what is told right after a change of user is about the next one', async () => {
  vi.stubEnv('EXPO_PUBLIC_INTERCOM_ANDROID_KEY', 'android_sdk-1');
  const { supportChat } = await import('./supportChat');
  const registering = supportChat.registerNextUser();
  await supportChat.updateAttributes({ name: 'next' });
  await registering;
  expect(phone.calls).toEqual(['log out', 'log in', 'update']);
});

test('a chat that can not be ended says so, and is told nothing of the next user', async () => {
  vi.stubEnv('EXPO_PUBLIC_INTERCOM_ANDROID_KEY', 'android_sdk-1');
  const { supportChat } = await import('./supportChat');
  const { default: Intercom } = await import('@intercom/intercom-react-native');
  vi.spyOn(Intercom, 'logout').mockRejectedValueOnce(new Error('No'));
  phone.calls = [];
  const results = await Promise.allSettled([
    supportChat.registerNextUser(),
    supportChat.updateAttributes({ name: 'next' }),
  ]);
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(phone.calls).toEqual([]);
});
