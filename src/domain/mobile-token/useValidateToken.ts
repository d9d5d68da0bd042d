import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { readDeviceDetails } from '@/platform/mobile-token/deviceDetails';
import { RemoteTokenStateError } from '@/platform/mobile-token/tokenErrors';
import type { DeviceDetails, Token } from '@/platform/mobile-token/types';
import { renewToken } from './renewToken';
import type { RemoteToken } from './types';

/** In a row: what three renewals don't mend, a fourth won't either. */
const MAX_ATTEMPTS = 3;

export interface ListReading {
  data?: RemoteToken[];
  error: unknown;
  dataUpdatedAt: number;
}

/** Renews this phone's token when the account's list lacks it, or says something else about the phone. */
export function useValidateToken(token: Token | undefined, list: ListReading, traceId: string) {
  const { userId } = useAuthContext();
  const queryClient = useQueryClient();
  const device = useDeviceDetails();
  const [attempts, setAttempts] = useState({ userId, count: 0 });
  const startAnew = () => setAttempts({ userId, count: 0 });
  if (attempts.userId !== userId) startAnew();
  const flaw = token && attempts.count < MAX_ATTEMPTS ? findFlaw(list, device) : undefined;

  const renew = useEffectEvent(() => {
    logToBugsnag(`Token ${token!.tokenId} ${flaw}, should try to renew or reset the token.`);
    renewToken({ queryClient, userId, token: token!, traceId }, { errorGroupHash: 'token' })
      // A removal that failed has been told of.
      .catch(() => undefined)
      .then(() => setAttempts((now) => (now.userId === userId ? { userId, count: now.count + 1 } : now)));
  });
  const tokenId = token?.tokenId;
  useEffect(() => {
    if (flaw) renew();
  }, [flaw, tokenId, attempts.count]);

  const isRenewingOrResetting = flaw !== undefined;
  return { isRenewingOrResetting, isTryingAgain: isRenewingOrResetting && attempts.count > 0, startAnew };
}

function findFlaw({ data, error }: ListReading, device?: DeviceDetails) {
  if (error instanceof RemoteTokenStateError) return 'was turned down';
  if (!data) return undefined;
  const listed = data.find(({ isThisDevice }) => isThisDevice);
  if (!listed) return 'does not exist on remote';
  if (listed.type !== 'mobile' || !device) return undefined;
  const details = Object.keys(device) as (keyof DeviceDetails)[];
  const changed = details.filter((detail) => listed[detail] !== device[detail]);
  return changed.length > 0 ? `has another ${changed.join(', ')} than the device` : undefined;
}

function useDeviceDetails() {
  const [details, setDetails] = useState<DeviceDetails>();
  useEffect(() => void readDeviceDetails().then(setDetails, notifyBugsnag), []);
  return details;
}
