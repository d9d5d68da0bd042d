import type { ListedToken } from './schemas';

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

/** One of the phones or cards on which the traveller can use their tickets. */
export interface RemoteToken extends Omit<ListedToken, 'type'> {
  type: 'mobile' | 'travel-card';
  isThisDevice: boolean;
  /** Whether it is the one that counts in inspection. */
  isInspectable: boolean;
  travelCardId?: string;
}
