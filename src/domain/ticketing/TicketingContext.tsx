import { useMutation } from '@tanstack/react-query';
import { type PropsWithChildren, createContext, useContext, useEffect, useRef, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { getServerNow } from '@/core/time/serverTime';
import { useClockReading } from '@/core/utils/useClockReading';
import { type CustomerDocuments, isUnderWay, setupFirestoreListeners } from './customerDocuments';
import { loadTickets, withLoaded } from './loadTickets';
import { type TicketingState, getTicketingState } from './ticketingState';
import type { Reservation } from './types';

export interface TicketingContextState extends TicketingState {
  /** Nobody has answered yet: that there are no tickets means nothing. */
  isLoadingFareContracts: boolean;
  isRefreshingFareContracts: boolean;
  /** Asks for the tickets, for when live updates don't tell. A failure changes nothing. */
  refetchFareContracts: () => void;
}

export const TicketingContext = createContext<TicketingContextState | undefined>(undefined);

interface Held extends CustomerDocuments {
  /** Whose they are. */
  userId?: string;
}

/** The traveller's tickets and purchases, live. */
export function TicketingContextProvider({ children }: PropsWithChildren) {
  const { userId } = useAuthContext();
  const { enable_ticketing: isEnabled } = useRemoteConfigContext();
  const [held, setHeld] = useState<Held>({});
  // Nobody sees the tickets of whoever used the phone before. Theirs stay while it isn't known who uses it.
  if (userId && userId !== held.userId) setHeld({ userId });

  useEffect(() => {
    if (!userId || !isEnabled) return;
    return setupFirestoreListeners(userId, (news) =>
      setHeld((now) => (now.userId === userId ? { ...now, ...news } : now)),
    );
  }, [userId, isEnabled]);

  const reservations = useUnderWay(held.reservations);

  const latestLoad = useRef<object>(undefined);
  const { mutate: refetchFareContracts, isPending: isRefreshingFareContracts } = useMutation({
    mutationFn: async () => {
      const load = (latestLoad.current = {});
      const loaded = await loadTickets(held.own?.fareContracts, getServerNow());
      // An earlier answer may not know yet what the traveller has done since.
      if (latestLoad.current !== load) return;
      setHeld((now) => {
        const isOutdated = now.userId !== held.userId || now.own !== held.own;
        return isOutdated ? now : withLoaded(now, loaded, getServerNow());
      });
    },
  });

  return (
    <TicketingContext
      value={{
        ...getTicketingState({ ...held, reservations }),
        isLoadingFareContracts: !!userId && isEnabled && !held.hasAnswered,
        isRefreshingFareContracts,
        refetchFareContracts,
      }}
    >
      {children}
    </TicketingContext>
  );
}

/** A purchase that nobody finishes drops out while one looks. */
function useUnderWay(reservations: Reservation[] = []) {
  const found = useClockReading(() =>
    reservations.map((reservation) => Number(isUnderWay(reservation))).join(''),
  );
  return reservations.filter((_, index) => found[index] === '1');
}

export function useTicketingContext() {
  const state = useContext(TicketingContext);
  if (!state) throw new Error('useTicketingState must be used within a TicketingContextProvider');
  const { fareContracts, sentFareContracts } = state;
  return {
    ...state,
    findFareContractById: (id: string) =>
      [...fareContracts, ...sentFareContracts].find((fareContract) => fareContract.id === id),
  };
}
