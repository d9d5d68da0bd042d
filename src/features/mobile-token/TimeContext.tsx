import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';

interface TimeContextState {
  serverNow: number;
}

export const TimeContext = createContext<TimeContextState | undefined>(undefined);

/** The time by which tickets are valid. It is the phone's own until the travel token brings the server's. */
export function TimeContextProvider({ children }: PropsWithChildren) {
  const [serverNow, setServerNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setServerNow(Date.now()), ONE_SECOND_MS);
    return () => clearInterval(timer);
  }, []);
  return <TimeContext value={{ serverNow }}>{children}</TimeContext>;
}

export function useTimeContext() {
  const state = useContext(TimeContext);
  if (!state) throw new Error('useTimeContextState must be used within a TimeContextProvider');
  return state;
}
