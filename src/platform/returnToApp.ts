import { AppState } from 'react-native';

/** Resolves when the traveller comes back to this app. */
export const nextReturnToApp = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
