/** The travel token that this phone holds. The key that it signs with stays in the client. */
export interface Token {
  tokenId: string;
  /** In epoch milliseconds, as the end. */
  validityStart: number;
  validityEnd: number;
  isAttested: boolean;
  /** Since when a newer one may have taken its place, whose answer has not come yet, or was lost. */
  doubtfulSince?: number;
}

/** What a signed code allows whoever reads it to do. */
export type TokenAction = 'TOKEN_ACTION_TICKET_INSPECTION';

/** Whose key is the app's from the first moment, though the token counts only once it is active. */
export interface PendingTokenDetails {
  tokenId: string;
  key: string;
  /** What has changed since the phone got the token before this one. */
  deviceInfo?: DeviceDetails;
}

export type ActiveTokenDetails = Pick<Token, 'tokenId' | 'validityStart' | 'validityEnd'>;

/** By which the token service tells one phone from another, and notices that it has changed. */
export interface DeviceDetails {
  osVersion: string;
  osApiLevel: string;
  appVersion: string;
  appVersionCode: string;
  deviceId: string;
  libraryVersion: string;
}

/** The issuer of tokens. */
export interface TokenIssuer {
  initiateNewMobileToken: (
    attestationPreference: string,
    traceId: string,
    deviceInfo: { type: string; data: DeviceDetails },
  ) => Promise<PendingTokenDetails>;
  activateNewMobileToken: (pending: PendingTokenDetails, traceId: string) => Promise<ActiveTokenDetails>;
  initiateMobileTokenRenewal: (
    token: Token,
    signedToken: string,
    traceId: string,
  ) => Promise<PendingTokenDetails>;
  completeMobileTokenRenewal: (
    pending: PendingTokenDetails,
    signedToken: string,
    attestation: undefined,
    traceId: string,
  ) => Promise<ActiveTokenDetails>;
}

/** Where the client keeps the token between two runs of the app. */
export interface TokenStore {
  /** Tells an empty store from one that can't be read. */
  read: () => Promise<{ isRead: boolean; value?: string }>;
  write: (text: string) => Promise<void>;
  remove: () => Promise<void>;
}

export interface TokenClientSurroundings {
  tokenService: TokenIssuer;
  store: TokenStore;
  /** Who uses the app now. */
  getUserId: () => string | undefined;
  /** The time that signed codes carry. */
  getTime: () => number;
}

export interface MobileTokenClient {
  /** Takes over what another window of the app has stored. */
  refresh: () => Promise<void>;
  /** The user's token that the phone holds, if any. */
  get: () => Promise<Token | undefined>;
  create: (traceId: string) => Promise<Token>;
  /** The new token has another id. */
  renew: (token: Token, traceId: string) => Promise<Token>;
  /** Whether the token would run out before the next check. */
  shouldRenew: (token: Token, nextCheckInMs: number) => Promise<boolean>;
  /** A signed code, which is good for a short while. */
  encode: (token: Token, actions?: TokenAction[]) => Promise<string>;
  /** All that the user may have with the issuer from this phone, also what was asked for without an answer. */
  getTokenIds: (userId?: string) => Promise<string[]>;
  clear: () => Promise<void>;
}
