import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { followDocument, followDocuments } from '@/platform/firebase/documents';
import type { CustomerProfile, FareContract, Reservation } from './types';

interface TicketingState {
  fareContracts: FareContract[];
  reservations: Reservation[];
  customerProfile?: CustomerProfile;
}

export const TicketingContext = createContext<TicketingState | undefined>(undefined);

const nothing: TicketingState = { fareContracts: [], reservations: [] };

const ABORTED = ['CANCEL', 'CREDIT'];

/** The traveller's tickets and purchases, live. */
export function TicketingContextProvider({ children }: PropsWithChildren) {
  const { userId } = useAuthContext();
  const { enable_ticketing: isEnabled } = useRemoteConfigContext();
  const [state, setState] = useState(nothing);

  useEffect(() => {
    if (!userId || !isEnabled) return;
    const change = (changed: Partial<TicketingState>) => setState((held) => ({ ...held, ...changed }));
    const onError = (error: Error) => notifyBugsnag(error, { errorGroupHash: 'ticketing' });
    const customer = `customers/${userId}`;
    const ends = [
      followDocuments(`${customer}/fareContracts`, {
        onChange: ({ documents }) =>
          change({
            fareContracts: documents
              .map(({ data }) => data as unknown as FareContract)
              .filter(isFareContract),
          }),
        onError,
      }),
      followDocuments(`${customer}/reservations`, {
        onChange: ({ documents }) =>
          change({
            reservations: documents
              .map(({ data }) => data as unknown as Reservation)
              .filter(({ paymentStatus }) => paymentStatus && !ABORTED.includes(paymentStatus)),
          }),
        onError,
      }),
      followDocument(customer, {
        onChange: (data) => change({ customerProfile: data as CustomerProfile | undefined }),
        onError,
      }),
    ];
    return () => {
      ends.forEach((end) => end());
      setState(nothing);
    };
  }, [userId, isEnabled]);

  return <TicketingContext value={state}>{children}</TicketingContext>;
}

const isFareContract = ({ travelRights }: FareContract) =>
  Array.isArray(travelRights) &&
  travelRights.every(({ startDateTime, endDateTime }) => startDateTime && endDateTime);

export function useTicketingContext() {
  const state = useContext(TicketingContext);
  if (!state) throw new Error('useTicketingState must be used within a TicketingContextProvider');
  return state;
}
