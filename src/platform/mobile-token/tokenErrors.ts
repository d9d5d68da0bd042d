export type TokenErrorResolution =
  | 'RESET'
  | 'RETRY_NOW'
  | 'RETRY_LATER'
  | 'GIVE_UP'
  | 'ASK_USER'
  | 'IGNORE'
  | 'UNKNOWN'
  | 'NONE';

/** What the client itself can't do. */
export class TokenFactoryError extends Error {
  override name = 'TokenFactoryError';

  constructor(
    message: string,
    readonly resolution: TokenErrorResolution,
    /** Those that should go from the account. */
    readonly tokenIds: string[] = [],
  ) {
    super(message);
  }
}

/** The token to sign with is not the one that the phone holds. */
export class TokenEncodingInvalidError extends TokenFactoryError {
  override name = 'TokenEncodingInvalidError';
}

/** The token service turns the token down. */
export class RemoteTokenStateError extends Error {
  override name = 'RemoteTokenStateError';
  readonly resolution: TokenErrorResolution = 'RESET';
}

/** The token has run out. */
export class TokenMustBeRenewedRemoteTokenStateError extends RemoteTokenStateError {
  override name = 'TokenMustBeRenewedRemoteTokenStateError';
  override readonly resolution = 'RETRY_NOW';
}

/** The token service could not be reached. */
export class ClientNetworkError extends Error {
  override name = 'ClientNetworkError';
}

/** What the token service means by the body of a failed answer; nothing when it is not about a token. */
export function parseRemoteError(body: unknown): RemoteTokenStateError | undefined {
  if (typeof body !== 'object' || body === null || !('tokenError' in body)) return undefined;
  const reason = String(body.tokenError);
  return reason === 'must-be-renewed'
    ? new TokenMustBeRenewedRemoteTokenStateError(reason)
    : new RemoteTokenStateError(reason);
}
