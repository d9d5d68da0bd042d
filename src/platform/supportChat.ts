import Intercom, { IntercomEvents, Space } from '@intercom/intercom-react-native';
import { NativeEventEmitter, NativeModules, Platform } from 'react-native';
import { settings } from './settings';

export interface SupportChat {
  /** Gives the traveller a place in the chat, without a name. */
  registerUser(): Promise<void>;
  /** Ends the chat of whoever used the phone, and gives the next traveller a place of their own. */
  registerNextUser(): Promise<void>;
  updateAttributes(attributes: Record<string, string | number | boolean>): Promise<void>;
  logEvent(name: string, fields?: Record<string, unknown>): Promise<void>;
  /** Tells the number of unread conversations, now and at each change. Returns a function that stops it. */
  followUnreadCount(onChange: (count: number) => void): () => void;
  open(space: 'home' | 'messages'): Promise<void>;
  /** Opens the chat on a new message, begun with the text. */
  writeMessage(text?: string): Promise<void>;
  /** How far above the lower edge of the screen the chat stays. */
  setBottomInset(points: number): Promise<void>;
}

const key = Platform.OS === 'ios' ? settings.supportChatIosKey : settings.supportChatAndroidKey;
let start: Promise<unknown> | undefined;

const startChat = (apiKey: string) =>
  (start ??= Intercom.initialize(apiKey, settings.supportChatAppId).catch(startAnewNextTime));

function startAnewNextTime(error: unknown) {
  start = undefined;
  throw error;
}

async function withChat(action: () => Promise<unknown>) {
  if (!key) return;
  await startChat(key);
  await action();
}

export const supportChat: SupportChat = {
  registerUser: () => withChat(() => Intercom.loginUnidentifiedUser()),
  async registerNextUser() {
    if (!key) return;
    // All that is told from now on is about the next one, and waits.
    start = startChat(key)
      .then(() => Intercom.logout())
      .then(() => Intercom.loginUnidentifiedUser())
      .catch(startAnewNextTime);
    await start;
  },
  updateAttributes: (customAttributes) => withChat(() => Intercom.updateUser({ customAttributes })),
  logEvent: (name, fields) => withChat(() => Intercom.logEvent(name, fields)),
  followUnreadCount(onChange) {
    let isFollowed = true;
    let end = () => {};
    const tell = (count: number) => isFollowed && onChange(count);
    withChat(async () => {
      if (!isFollowed) return;
      // Android's listener is lost when it comes before the chat has started.
      const endEvents = Intercom.bootstrapEventListeners();
      const subscription = new NativeEventEmitter(NativeModules.IntercomEventEmitter).addListener(
        IntercomEvents.IntercomUnreadCountDidChange,
        ({ count }: { count: number }) => tell(count),
      );
      end = () => {
        subscription.remove();
        endEvents();
      };
      tell(await Intercom.getUnreadConversationCount());
    }).catch(() => undefined);
    return () => {
      isFollowed = false;
      end();
    };
  },
  open: (space) => withChat(() => Intercom.presentSpace(Space[space])),
  writeMessage: (text) => withChat(() => Intercom.presentMessageComposer(text)),
  setBottomInset: (points) => withChat(() => Intercom.setBottomPadding(points)),
};
