import { act } from '@testing-library/react';

/** Whether the traveller sees the app, or another one, or another window. */
export async function showApp(isShown: boolean) {
  const value = isShown ? 'visible' : 'hidden';
  Object.defineProperty(document, 'visibilityState', { value, configurable: true });
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
}

/** Sends the app to the background, and brings it back. */
export async function leaveAndReturn() {
  await showApp(false);
  await showApp(true);
}
