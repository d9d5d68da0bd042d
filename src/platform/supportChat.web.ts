import { sendToSandbox } from './sendToSandbox';
import type { SupportChat } from './supportChat';

/** There is no chat in the browser: the sandbox lists what the chat would have been told. */
export const supportChat: SupportChat = {
  registerUser: () => sendToSandbox('support-chat', { call: 'registerUser' }),
  registerNextUser: () => sendToSandbox('support-chat', { call: 'registerNextUser' }),
  updateAttributes: (attributes) => sendToSandbox('support-chat', { call: 'updateAttributes', attributes }),
  logEvent: (name, fields) => sendToSandbox('support-chat', { call: 'logEvent', name, fields }),
  followUnreadCount(onChange) {
    onChange(0);
    return () => undefined;
  },
  open: (space) => sendToSandbox('support-chat', { call: 'open', space }),
  writeMessage: (text) => sendToSandbox('support-chat', { call: 'writeMessage', text }),
  setBottomInset: async () => undefined,
};
