import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { FeatureTogglesContextProvider } from '@/core/feature-toggles/FeatureTogglesContext';
import { TRAVEL_TOKEN_KEY, storage } from '@/core/storage/storage';
import { BeaconsContextProvider } from '@/features/travel-habits/BeaconsContext';
import { renderRoutes } from '@/testing/renderRoutes';
import type { Traveller } from '@/testing/Surroundings';
import { Profile_DebugInfoScreen } from './Profile_DebugInfoScreen';

/** With toggles that can be overridden. */
const Screen = () => (
  <FeatureTogglesContextProvider>
    <BeaconsContextProvider>
      <Profile_DebugInfoScreen />
    </BeaconsContextProvider>
  </FeatureTogglesContextProvider>
);

const open = (auth?: Traveller['auth']) => renderRoutes({ Screen }, [{ name: 'Screen' }], { auth });
const press = (name: string) => fireEvent.click(screen.getByText(name));
const getPageText = () => screen.getByTestId('debugInfoScrollView').textContent;

test('an override changes the app at once, until the toggle follows remote config again', async () => {
  await open();
  press('Feature toggle overrides');
  const override = (value: string) =>
    fireEvent.click(screen.getByLabelText(new RegExp(`'isBeaconsEnabled': ${value}`)));
  expect(screen.queryByText('Beacons')).toBeNull();

  override('True');
  screen.getByText('Beacons');
  await waitFor(async () => expect(await storage.get('@ORV_isBeaconsEnabled')).toBe('true'));

  override('Undefined');
  expect(screen.queryByText('Beacons')).toBeNull();
  await waitFor(async () => expect(await storage.get('@ORV_isBeaconsEnabled')).toBe('null'));
});

test('nobody can act as the traveller with what the page shows', async () => {
  await storage.set(TRAVEL_TOKEN_KEY, '{"key":"secret"}');
  await storage.set('firebase:authUser:key:[DEFAULT]', '{"refreshToken":"secret"}');
  await storage.set('short', 'a'.repeat(300));
  await storage.set('long', 'b'.repeat(301));
  const user = { uid: 'ida', stsTokenManager: { accessToken: 'secret', refreshToken: 'secret', expires: 1 } };
  const idTokenResult = { token: 'secret', expirationTime: 'soon', claims: { customer_number: 4711 } };
  await open({ debug: { user: user as never, idTokenResult } });
  for (const name of ['Firebase Auth user info', 'Firebase Auth user claims', 'Storage']) press(name);

  await screen.findByText('a'.repeat(300));
  expect(getPageText()).toContain('uid: ida');
  expect(getPageText()).toContain('customer_number: 4711');
  expect(getPageText()).not.toContain('secret');
  // A long text waits until it is asked for.
  expect(getPageText()).not.toContain('bbb');
  press('long:');
  screen.getByText('b'.repeat(301));
});
