import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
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
            reservations: documents.map(({ data }) => data as unknown as Reservation).filter(isRecent),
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

  // A purchase that has become a ticket shows as that.
  const isTicket = ({ orderId }: Reservation) =>
    state.fareContracts.some((fareContract) => fareContract.orderId === orderId);
  const reservations = state.reservations.filter((reservation) => !isTicket(reservation));
  return <TicketingContext value={{ ...state, reservations }}>{children}</TicketingContext>;
}

/** The operator keeps all purchases for good. */
const isRecent = ({ paymentStatus, created }: Reservation) =>
  !!paymentStatus && !ABORTED.includes(paymentStatus) && Date.now() - Number(created) <= ONE_HOUR_MS;

const isFareContract = ({ travelRights }: FareContract) =>
  Array.isArray(travelRights) &&
  travelRights.every(({ startDateTime, endDateTime }) => startDateTime && endDateTime);

export function useTicketingContext() {
  const state = useContext(TicketingContext);
  if (!state) throw new Error('useTicketingState must be used within a TicketingContextProvider');
  return state;
}
