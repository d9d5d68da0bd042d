import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import {
  RemoteTokenStateError,
  TokenEncodingInvalidError,
  TokenFactoryError,
  TokenMustBeRenewedRemoteTokenStateError,
} from '@/platform/mobile-token/tokenErrors';

/** "reset": the token should go, and a new one take its place. "unspecified": the caller decides. */
export type MobileTokenErrorHandlingStrategy = 'reset' | 'unspecified';

export function getMobileTokenErrorHandlingStrategy(error: unknown): MobileTokenErrorHandlingStrategy {
  if (error instanceof TokenEncodingInvalidError) return 'reset';
  if (error instanceof TokenMustBeRenewedRemoteTokenStateError) return 'unspecified';
  if (!(error instanceof TokenFactoryError || error instanceof RemoteTokenStateError)) return 'unspecified';

  const { resolution } = error;
  logToBugsnag(`mobile token handle error ${error} with resolution ${resolution}`, { error });
  const description = `Handling error ${error} with resolution of ${resolution}`;
  notifyBugsnag(error, { errorGroupHash: 'token', metadata: { description } });
  return resolution === 'RESET' ? 'reset' : 'unspecified';
}

export const getSdkErrorTokenIds = (error: unknown) =>
  error instanceof TokenFactoryError ? error.tokenIds : [];
