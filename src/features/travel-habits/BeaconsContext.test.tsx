import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  BeaconsPermissions,
  Kettle,
  KettleConsents,
  KettleModules,
  KettleSDKExtension,
} from '@/platform/beacons';
import { type DevicePermission, askForPermission, hasPermission } from '@/platform/devicePermissions';
import { Surroundings } from '@/testing/Surroundings';
import { useBeaconsContext } from './BeaconsContext';
import { requestAndroidBeaconPermissions } from './permissions';

vi.mock('@/platform/devicePermissions');

const CONSENT_KEY = '@ORV_beacons_consent_granted';
let granted: DevicePermission[] = [];

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.clearAllMocks();
  localStorage.clear();
  granted = [];
  vi.mocked(hasPermission).mockImplementation(async (permission) => granted.includes(permission));
  vi.mocked(askForPermission).mockImplementation(async (permission) => granted.includes(permission));
  await Kettle.stop(Object.values(KettleModules));
  await Kettle.revoke(Object.values(KettleConsents));
  vi.spyOn(Kettle, 'start');
});

async function renderBeacons(storedConsent?: string) {
  if (storedConsent) localStorage.setItem(CONSENT_KEY, storedConsent);
  let isBeaconsEnabled = true;
  const { result, rerender, unmount } = renderHook(useBeaconsContext, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Surroundings remoteConfig={{ enable_beacons: isBeaconsEnabled }}>{children}</Surroundings>
    ),
  });
  await settle();
  const switchFeatureOff = () => {
    isBeaconsEnabled = false;
    rerender();
  };
  return { beacons: result, switchFeatureOff, closeApp: unmount };
}

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

test('collecting starts once the consent and a permission are there, and ends with the consent', async () => {
  const { beacons } = await renderBeacons();
  vi.spyOn(BeaconsPermissions, 'request').mockImplementation(async () => {
    await settle();
    granted = ['bluetooth', 'motion'];
    return true;
  });
  await act(() => beacons.current.onboardForBeacons(true));
  await waitFor(() => expect(beacons.current.beaconsInfo?.isStarted).toBe(true));
  expect(beacons.current.beaconsInfo?.consents).toEqual([KettleConsents.SURVEYS, KettleConsents.ANALYTICS]);
  expect(vi.mocked(Kettle.start).mock.calls).toEqual([[[KettleModules.BLUETOOTH, KettleModules.ACTIVITY]]]);

  await act(() => beacons.current.revokeBeacons());
  expect(beacons.current.beaconsInfo).toMatchObject({ isStarted: false, consents: [] });
  expect(localStorage.getItem(CONSENT_KEY)).toBe('false');
});

test.each([true, false])(
  'recorded first (%s), a consent outlives refused permissions',
  async (isRecordedFirst) => {
    const { beacons } = await renderBeacons();
    await act(() => beacons.current.onboardForBeacons(isRecordedFirst));
    expect(beacons.current.isConsentGranted).toBe(isRecordedFirst);
    expect(Kettle.start).not.toHaveBeenCalled();
  },
);

test('a withdrawal holds although the library fails', async () => {
  const { beacons } = await renderBeacons('true');
  vi.spyOn(KettleSDKExtension, 'initializeKettleSDK').mockRejectedValueOnce(new Error('No library'));
  await act(() => expect(beacons.current.revokeBeacons()).rejects.toThrow('No library'));
  expect(localStorage.getItem(CONSENT_KEY)).toBe('false');
  expect(beacons.current.isConsentGranted).toBe(false);
});

test.each(['isStarted', 'stop', 'revoke'] as const)(
  'a withdrawal that failed at "%s" reaches the library at the next start',
  async (step) => {
    granted = ['bluetooth'];
    const { beacons, closeApp } = await renderBeacons('true');
    await waitFor(() => expect(beacons.current.beaconsInfo?.isStarted).toBe(true));
    vi.spyOn(Kettle, step).mockRejectedValueOnce(new Error('Busy'));
    await act(() => expect(beacons.current.revokeBeacons()).rejects.toThrow('Busy'));
    closeApp();

    await renderBeacons();
    await waitFor(async () => {
      expect(await Kettle.isStarted()).toBe(false);
      expect(await Kettle.getGrantedConsents()).toEqual([]);
    });
  },
);

test('nothing starts after a withdrawal, though it was on its way', async () => {
  granted = ['bluetooth'];
  let finishInitialization = () => {};
  vi.spyOn(KettleSDKExtension, 'initializeKettleSDK').mockImplementation(
    () => new Promise((resolve) => (finishInitialization = resolve)),
  );
  const { beacons } = await renderBeacons('true');
  await act(async () => {
    const withdrawal = beacons.current.revokeBeacons();
    finishInitialization();
    await withdrawal;
  });
  await settle();
  expect(KettleSDKExtension.initializeKettleSDK).toHaveBeenCalledOnce();
  expect(Kettle.start).not.toHaveBeenCalled();
  expect(await Kettle.getGrantedConsents()).toEqual([]);
});

test('a library that does not start when asked is not asked over and over', async () => {
  granted = ['bluetooth'];
  vi.mocked(Kettle.start).mockResolvedValue(undefined);
  await renderBeacons('true');
  await settle();
  expect(Kettle.start).toHaveBeenCalledOnce();
});

test('collecting ends when the operator switches it off, and the consent stays', async () => {
  granted = ['bluetooth'];
  const { beacons, switchFeatureOff } = await renderBeacons('true');
  await waitFor(() => expect(beacons.current.beaconsInfo?.isStarted).toBe(true));
  switchFeatureOff();
  await waitFor(() => expect(beacons.current.beaconsInfo?.isStarted).toBe(false));
  expect(beacons.current.isConsentGranted).toBe(true);
  expect(await beacons.current.onboardForBeacons(true)).toBe(false);
});

test.each<{ allowed: DevicePermission[]; asked: DevicePermission[]; answer: boolean }>([
  { allowed: [], asked: ['bluetooth'], answer: false },
  { allowed: ['bluetooth'], asked: ['bluetooth', 'locationWhenInUse'], answer: true },
  {
    allowed: ['bluetooth', 'locationWhenInUse', 'locationAlways'],
    asked: ['bluetooth', 'locationWhenInUse', 'locationAlways', 'motion'],
    answer: true,
  },
])('Android with $allowed allowed asks for $asked', async ({ allowed, asked, answer }) => {
  granted = allowed;
  const why = { title: '', message: '', buttonPositive: '' };
  const rationale = { bluetooth: why, locationWhenInUse: why, locationAlways: why, motion: why };
  expect(await requestAndroidBeaconPermissions(rationale)).toBe(answer);
  expect(vi.mocked(askForPermission).mock.calls.map(([permission]) => permission)).toEqual(asked);
});
