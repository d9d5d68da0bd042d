import {
  type PropsWithChildren,
  createContext,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { type ServerClock, createServerClock } from './serverClock';

export const TimeContext = createContext<ServerClock | undefined>(undefined);

/** The time by which tickets are valid. It is the phone's own until the travel token brings the server's. */
export function TimeContextProvider({ children }: PropsWithChildren) {
  const [clock] = useState(() => createServerClock(Date.now()));
  useEffect(() => {
    const timer = setInterval(() => clock.set(Date.now()), ONE_SECOND_MS);
    return () => clearInterval(timer);
  }, [clock]);
  return <TimeContext value={clock}>{children}</TimeContext>;
}

/** Draws the component again each second: `useServerTimeReading` does so only when what it shows has changed. */
export const useTimeContext = () => ({ serverNow: useServerTimeReading((serverNow) => serverNow) });

/** What `read` makes of the server's time, such as "valid". */
export function useServerTimeReading<Value extends string | number | boolean | undefined>(
  read: (serverNow: number) => Value,
) {
  const clock = useContext(TimeContext);
  if (!clock) throw new Error('useTimeContextState must be used within a TimeContextProvider');
  return useSyncExternalStore(clock.follow, () => read(clock.now()));
}
