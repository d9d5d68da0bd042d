import { expect, test } from 'vitest';
import { defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import {
  getIsInspectableFromStatus,
  getMobileTokenStatus,
  getStatusAfterTimeout,
} from './getMobileTokenStatus';

const elsewhere = {
  nativeTokenStatus: 'success',
  remoteTokensStatus: 'success',
  isRenewingOrResetting: false,
  isThisDeviceInspectable: false,
  isCodeRefused: false,
  isCodeInDoubt: false,
} as const;
const here = { isThisDeviceInspectable: true };

const withQrCode = { use_trygg_overgang_qr_code: true };
const withoutFallback = { enable_token_fallback: false, enable_token_fallback_on_timeout: false };

test.each([
  { facts: here, status: 'success-and-inspectable' },
  { facts: here, config: withQrCode, status: 'staticQr' },
  { facts: { ...here, isRenewingOrResetting: true }, status: 'success-and-inspectable' },
  { facts: { ...here, nativeTokenStatus: 'loading' }, status: 'success-and-inspectable' },
  { facts: { ...here, remoteTokensStatus: 'error' }, status: 'success-and-inspectable' },
  { facts: { ...here, isCodeInDoubt: true, isRenewingOrResetting: true }, status: 'fallback' },
  { facts: { ...here, isCodeRefused: true }, status: 'fallback' },
  { facts: { isCodeInDoubt: true }, status: 'success-not-inspectable' },
  { facts: {}, status: 'success-not-inspectable' },
  { facts: {}, config: withQrCode, status: 'success-not-inspectable' },
  { facts: { isRenewingOrResetting: true }, status: 'loading' },
  { facts: { isRenewingOrResetting: true, remoteTokensStatus: 'error' }, status: 'loading' },
  { facts: { nativeTokenStatus: 'loading' }, status: 'loading' },
  { facts: { remoteTokensStatus: 'loading' }, status: 'loading' },
  { facts: { nativeTokenStatus: 'error', remoteTokensStatus: 'loading' }, status: 'fallback' },
  { facts: { remoteTokensStatus: 'error' }, status: 'fallback' },
  { facts: { remoteTokensStatus: 'error' }, config: withQrCode, status: 'staticQr' },
  { facts: { ...here, isCodeRefused: true }, config: withoutFallback, status: 'error' },
  { facts: { ...here, isCodeInDoubt: true }, config: withoutFallback, status: 'success-and-inspectable' },
  { facts: { nativeTokenStatus: 'error' }, config: withoutFallback, status: 'error' },
  { facts: { remoteTokensStatus: 'error' }, config: withoutFallback, status: 'error' },
] as const)('$facts with $config is $status', ({ facts, status, ...example }) => {
  const config = { ...defaultRemoteConfig, ...('config' in example && example.config) };
  expect(getMobileTokenStatus({ ...elsewhere, ...facts }, config)).toBe(status);
});

test.each([
  { config: {}, status: 'fallback' },
  { config: withQrCode, status: 'staticQr' },
  { config: { ...withQrCode, ...withoutFallback }, status: 'loading' },
])('after a long wait with $config it is $status', ({ config, status }) => {
  expect(getStatusAfterTimeout({ ...defaultRemoteConfig, ...config })).toBe(status);
});

test('tickets can be inspected by whichever code they show', () => {
  const inspectable = ['success-and-inspectable', 'fallback', 'staticQr'] as const;
  const others = ['loading', 'error', 'success-not-inspectable'] as const;
  expect(inspectable.every(getIsInspectableFromStatus)).toBe(true);
  expect(others.some(getIsInspectableFromStatus)).toBe(false);
});
