import { Alert, type AppStateStatus } from 'react-native';
import { expect, test, vi } from 'vitest';
import { showAlert } from './alert';

const app = vi.hoisted(() => ({
  currentState: 'background',
  changeTo: (_: AppStateStatus) => {},
}));

vi.mock('react-native', () => ({
  Alert: { alert: vi.fn() },
  AppState: Object.assign(app, {
    addEventListener: (_: 'change', changeTo: typeof app.changeTo) => {
      app.changeTo = changeTo;
      return { remove: vi.fn() };
    },
  }),
  Platform: { OS: 'android' },
}));

test('what comes while Android is locked shows once the traveller is back', async () => {
  showAlert('Turen er ikke avsluttet');
  app.changeTo('background');
  await Promise.resolve();
  expect(Alert.alert).not.toHaveBeenCalled();
  app.changeTo('active');
  await expect.poll(() => Alert.alert).toHaveBeenCalledOnce();
});
