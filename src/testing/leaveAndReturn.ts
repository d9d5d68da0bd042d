import { act } from '@testing-library/react';

/** Sends the app to the background, and brings it back. */
export async function leaveAndReturn() {
  for (const visibility of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
    await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  }
}
