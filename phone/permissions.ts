import type { Permission, Permissions } from './phone';

/** Asks the traveller, who refuses only what they have refused before. */
export function askFor(permissions: Permissions, name: Permission) {
  if (permissions[name] === 'undetermined') permissions[name] = 'granted';
  return permissions[name];
}

/** How Expo's modules tell of a permission. */
export const toResponse = (status: Permissions[Permission]) => ({
  status,
  granted: status === 'granted',
  canAskAgain: status !== 'denied',
});
