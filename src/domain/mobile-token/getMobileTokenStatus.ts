import type { RemoteConfig } from '@/core/remote-config/remoteConfig';
import type { MobileTokenStatus } from './types';

export type ReadStatus = 'loading' | 'error' | 'success';

interface TokenFacts {
  /** Whether this phone's own token is there. */
  nativeTokenStatus: ReadStatus;
  /** Whether the account's tokens are known. */
  remoteTokensStatus: ReadStatus;
  isRenewingOrResetting: boolean;
  /** By the account's list; until it is read, by what it said last. */
  isThisDeviceInspectable: boolean;
  /** Inspectors refuse what the token signs. */
  isCodeRefused: boolean;
  /** They may refuse it. */
  isCodeInDoubt: boolean;
}

type FallbackConfig = Pick<
  RemoteConfig,
  'enable_token_fallback' | 'enable_token_fallback_on_timeout' | 'use_trygg_overgang_qr_code'
>;

export function getMobileTokenStatus(facts: TokenFacts, config: FallbackConfig): MobileTokenStatus {
  const { nativeTokenStatus, remoteTokensStatus, isRenewingOrResetting } = facts;
  if (facts.isThisDeviceInspectable) {
    if (facts.isCodeRefused) return getStatusAfterFailure(config);
    // Where the tickets' own code doesn't count, the phone's is still the best one.
    if (facts.isCodeInDoubt && config.enable_token_fallback) return getFallback(config);
    return config.use_trygg_overgang_qr_code ? 'staticQr' : 'success-and-inspectable';
  }
  if (isRenewingOrResetting || nativeTokenStatus === 'loading') return 'loading';
  if (nativeTokenStatus === 'error') return getStatusAfterFailure(config);
  if (remoteTokensStatus === 'loading') return 'loading';
  return remoteTokensStatus === 'error' ? getStatusAfterFailure(config) : 'success-not-inspectable';
}

/** While the token loads for longer than a traveller can wait. */
export const getStatusAfterTimeout = (config: FallbackConfig): MobileTokenStatus =>
  config.enable_token_fallback_on_timeout ? getFallback(config) : 'loading';

const getStatusAfterFailure = (config: FallbackConfig) =>
  config.enable_token_fallback ? getFallback(config) : 'error';

const getFallback = ({ use_trygg_overgang_qr_code }: FallbackConfig) =>
  use_trygg_overgang_qr_code ? 'staticQr' : 'fallback';

export const getIsInspectableFromStatus = (status: MobileTokenStatus) =>
  status === 'success-and-inspectable' || status === 'fallback' || status === 'staticQr';
