/** How the traveller's tickets are inspected. */
export type MobileTokenStatus =
  | 'loading'
  | 'error'
  /** By the signed code of this phone's token. */
  | 'success-and-inspectable'
  /** By another phone or the travel card. */
  | 'success-not-inspectable'
  /** By each ticket's own code, while the token can't be had. */
  | 'fallback'
  /** By each ticket's own code as a QR code, since the operator wants it so. */
  | 'staticQr';

/** One of the account's tokens, as the token service lists it. */
export interface ListedToken {
  id: string;
  /** What the owner calls the phone. */
  name?: string;
  type: string;
  allowedActions?: string[];
  keyValues?: { key: string; value: string }[];
  osVersion?: string;
  osApiLevel?: string;
  appVersion?: string;
  appVersionCode?: string;
  deviceId?: string;
  libraryVersion?: string;
}

/** One of the phones or cards on which the traveller can use their tickets. */
export interface RemoteToken extends Omit<ListedToken, 'type'> {
  type: 'mobile' | 'travel-card';
  isThisDevice: boolean;
  /** Whether it is the one that counts in inspection. */
  isInspectable: boolean;
  travelCardId?: string;
}

/** How often inspection may move in a month, and how often it has. */
export interface TokenToggleDetails {
  toggleMaxLimit?: number;
  toggledCount?: number;
}
