import { setTimeout as wait } from 'node:timers/promises';
import type { Permission, Permissions, Phone } from './phone';

const TIME_TO_ANSWER_MS = 300;
const SHORTEST_PAUSE_MS = 50;

/** The question stands in front of the app, which is told so. */
export async function askFor(phone: Phone, name: Permission) {
  const { platform, permissions, refusals, emit } = phone;
  const before = permissions[name];
  const isAsked = before !== 'granted' && before !== 'denied';
  // Android pauses the app also where it has nothing to ask any more.
  if (before === 'granted' || (platform === 'ios' && !isAsked)) return before;

  emit('appStateDidChange', { app_state: platform === 'ios' ? 'inactive' : 'background' });
  await wait(isAsked ? TIME_TO_ANSWER_MS : SHORTEST_PAUSE_MS);
  if (isAsked) permissions[name] = refusals.includes(name) ? refuse(phone, before) : 'granted';
  emit('appStateDidChange', { app_state: 'active' });
  return permissions[name];
}

const refuse = ({ platform }: Phone, before: Permissions[Permission]) =>
  platform === 'ios' || before === 'refusedOnce' ? 'denied' : 'refusedOnce';

/** How Expo's modules tell of a permission. */
export const toResponse = (status: Permissions[Permission]) => ({
  status: status === 'refusedOnce' || status === 'lapsed' ? 'denied' : status,
  granted: status === 'granted',
  canAskAgain: status !== 'denied' && status !== 'lapsed',
});
