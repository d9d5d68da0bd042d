import type { TokenAction } from '@/platform/mobile-token/types';
import type { ListedToken } from './schemas';
import type { RemoteToken } from './types';

const INSPECTION: TokenAction = 'TOKEN_ACTION_TICKET_INSPECTION';

export const isInspectable = ({ allowedActions }: ListedToken) =>
  allowedActions?.includes(INSPECTION) ?? false;

export const isTravelCardToken = ({ type }: ListedToken) =>
  type === 'ENT:TypeOfTravelDocument:DesfireTravelCard';

export const getTravelCardId = ({ keyValues }: ListedToken) =>
  keyValues?.find(({ key }) => key === 'travelCardId')?.value;

/** A token as screens see it, on the phone that holds the one with this id. */
export const toRemoteToken = (token: ListedToken, thisDeviceId?: string): RemoteToken => ({
  ...token,
  isThisDevice: token.id === thisDeviceId,
  isInspectable: isInspectable(token),
  type: isTravelCardToken(token) ? 'travel-card' : 'mobile',
  travelCardId: getTravelCardId(token),
});
